import { I18nManager, StyleSheet, Text, type TextProps } from 'react-native';
import '@/platform/iconFont';
import codes from './glyphs.json';

interface GlyphProps extends TextProps {
  name: string;
  size: number;
  color?: string;
}

const characters = new Map(
  Object.entries(codes).map(([name, code]) => [name, String.fromCodePoint(code)]),
);

/** Glyphs that point to the start or the end of a line; from right to left they point the other way. */
const ALONG_LINE = /^(arrow|chevron)-(left|right)/;

/** One character of the icon font, by its name; an unknown name leaves its place empty. */
export function Glyph({ name, size, color, style, ...textProps }: GlyphProps) {
  const { onPress, accessibilityLabel } = textProps;
  const isDecoration = !onPress && !accessibilityLabel && !textProps['aria-label'];
  return (
    <Text
      allowFontScaling={false}
      aria-hidden={isDecoration || undefined}
      role={onPress ? 'button' : undefined}
      selectable={false}
      {...textProps}
      style={[
        styles.glyph,
        I18nManager.isRTL && ALONG_LINE.test(name) && styles.mirrored,
        { fontSize: size, lineHeight: size, color },
        style,
      ]}
    >
      {characters.get(name)}
    </Text>
  );
}

const styles = StyleSheet.create({
  glyph: {
    fontFamily: 'icomoon',
    fontWeight: 'normal',
    fontStyle: 'normal',
    includeFontPadding: false,
  },
  mirrored: { transform: [{ scaleX: -1 }] },
});
