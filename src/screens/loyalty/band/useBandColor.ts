import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { lightOrDark } from '@/utils/lightOrDark';

/** What is written on the band in the shop's colour. */
export function useBandColor() {
  const { primary, button_text_color, primary_text_color, text } = useTheme().theme;
  const own = lightOrDark(primary) === 'dark' ? button_text_color : primary_text_color;
  return readableOn(primary, own || text);
}
