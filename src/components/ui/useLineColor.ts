import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';

/** The colour of thin lines: a light grey, which would glare in a dark design; there it is the merchant's. */
export function useLineColor(light = colors.gray300) {
  const { theme, darkMode } = useTheme();
  return (darkMode && theme.divide_color) || light;
}
