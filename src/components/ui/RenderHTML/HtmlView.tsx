import Html, { defaultSystemFonts, type RenderHTMLProps as HtmlProps } from '@native-html/render';
import { useMemo } from 'react';
import { SCREEN_WIDTH } from '@/config/constants';
import { alignByPage } from '@/platform/direction';
import { useShopInfoStore } from '@/stores/shopInfo';
import { useFont } from '@/theme/font';
import { useTheme } from '@/theme/theme';
import { cleanElement } from './cleanElement';
import { elementModels } from './elementModels';
import { followLink } from './followLink';
import { renderers } from './renderers';
import { tagStyles } from './tagStyles';

export interface HtmlViewProps extends Partial<HtmlProps> {
  html?: string;
  /** Relative links lead to the shop's website; without it they lead nowhere. */
  addPrefixLink?: boolean;
  /** Faces that the text may name beside the shop's own; with them, the device's count as well. */
  systemFonts?: string[];
}

/**
 * Only the file beside it may import this one: with a second way to it the bundler would load the whole
 * renderer at start.
 */
export default function HtmlView({
  html = '',
  addPrefixLink = true,
  systemFonts: named,
  tagsStyles: own,
  ...settings
}: HtmlViewProps) {
  const { theme, darkMode } = useTheme();
  const { customFont, fontStyles } = useFont();
  const origin = useShopInfoStore((state) => state.shopInfo?.shop.shop_url) ?? '';

  const source = useMemo(() => ({ html }), [html]);
  const domVisitors = useMemo(
    () => ({ onElement: cleanElement({ origin, addPrefixLink, faces: named }) }),
    [origin, addPrefixLink, named],
  );
  const renderersProps = useMemo(
    () => ({
      a: { onPress: (_event: unknown, address: string) => followLink(address, origin) },
      ul: marker,
      ol: marker,
    }),
    [origin],
  );
  const systemFonts = useMemo(
    () => [
      ...Object.values(fontStyles).flatMap((face) => face?.fontFamily ?? []),
      ...(named ? [...defaultSystemFonts, ...named] : []),
    ],
    [fontStyles, named],
  );
  const color = settings.baseStyle?.color ?? theme.text;
  const baseStyle = useMemo(() => ({ color, fontSize: 14, textAlign: alignByPage() }), [color]);
  const tagsStyles = useMemo(
    () => tagStyles({ ...theme, text: String(color) }, customFont, own),
    [theme, color, customFont, own],
  );

  return (
    <Html
      source={source}
      contentWidth={SCREEN_WIDTH - 32}
      customHTMLElementModels={elementModels}
      enableExperimentalBRCollapsing
      ignoredDomTags={ignoredTags}
      // what was written for white paper can't be read on a dark screen
      ignoredStyles={darkMode ? paperStyles : noStyles}
      baseStyle={baseStyle}
      tagsStyles={tagsStyles}
      systemFonts={systemFonts}
      renderers={renderers}
      renderersProps={renderersProps}
      domVisitors={domVisitors}
      {...settings}
    />
  );
}

const marker = { markerBoxStyle: { paddingRight: 8 } };
const ignoredTags = ['audio', 'noscript', 'template'];
const paperStyles: HtmlProps['ignoredStyles'] = ['color', 'backgroundColor'];
const noStyles: HtmlProps['ignoredStyles'] = [];
