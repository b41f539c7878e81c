import { useMemo } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { alignByPage } from '@/platform/direction';
import { colors } from '@/theme/palette';
import { useFont } from '@/theme/font';
import { useTheme, type Theme } from '@/theme/theme';

const VARIANTS = {
  primary: 'primary_text_color',
  secondary: 'secondary_text_color',
  tertiary: 'tertiary_text_color',
  label: 'label_text_color',
  search: 'search_text_color',
  text: 'text',
} as const satisfies Record<string, keyof Theme>;

export interface TypographyProps extends TextProps {
  fontWeight?: number | string;
  fontStyle?: string;
  fontSize?: number;
  lineHeight?: number;
  color?: string;
  textAlign?: TextStyle['textAlign'];
  colorVariant?: keyof typeof VARIANTS;
}

/**
 * How far the device's text size may enlarge a text: a title is large already, and its longest word still has to fit
 * on a phone. What people read grows as far as any device asks.
 */
const mostGrowth = (size: number) => (size > 18 ? Math.max(1.2, 36 / size) : 4);

/** The one text component: the merchant's font and colours, by weight, style and role. */
export function Typography({
  fontWeight,
  fontStyle,
  fontSize,
  lineHeight,
  color,
  textAlign,
  colorVariant = 'text',
  maxFontSizeMultiplier,
  style,
  ...props
}: TypographyProps) {
  const { theme } = useTheme();
  const { textFont } = useFont();
  const [weight, slant, align, rest] = useMemo(() => {
    const {
      fontWeight: ownWeight,
      fontStyle: ownStyle,
      textAlign: ownAlign,
      ...others
    } = StyleSheet.flatten(style) ?? {};
    return [fontWeight || ownWeight, fontStyle || ownStyle, ownAlign || textAlign, others] as const;
  }, [fontWeight, fontStyle, textAlign, style]);

  const own: TextStyle = {
    color: color || theme[VARIANTS[colorVariant]] || colors.gray1000,
    textAlign: alignByPage(align),
    ...(lineHeight !== undefined && { lineHeight }),
    ...(fontSize !== undefined && { fontSize }),
  };
  const most = mostGrowth(Number(rest.fontSize ?? fontSize ?? 14));
  return (
    <Text
      ellipsizeMode="tail"
      // what can be pressed is announced so, and reached with the Tab key
      role={props.onPress ? 'button' : undefined}
      maxFontSizeMultiplier={Math.min(maxFontSizeMultiplier ?? most, most)}
      {...props}
      style={[styles.size, textFont({ fontWeight: weight, fontStyle: slant }), own, rest]}
    />
  );
}

const styles = StyleSheet.create({ size: { fontSize: 14 } });
