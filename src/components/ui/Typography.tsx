import { useMemo } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { colors } from '@/theme/palette';
import { useFont } from '@/theme/font';
import { useTheme, type Theme } from '@/theme/theme';
import { isNumber } from '@/utils/isNumber';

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

/** The one text component: the merchant's font and colours, by weight, style and role. */
export function Typography({
  fontWeight,
  fontStyle,
  fontSize,
  lineHeight,
  color,
  textAlign,
  colorVariant = 'text',
  style,
  ...props
}: TypographyProps) {
  const { theme } = useTheme();
  const { customFont } = useFont();
  const [weight, slant, rest] = useMemo(() => {
    const {
      fontWeight: ownWeight,
      fontStyle: ownStyle,
      ...others
    } = StyleSheet.flatten(style) ?? {};
    return [fontWeight || ownWeight, fontStyle || ownStyle, others] as const;
  }, [fontWeight, fontStyle, style]);

  const face = customFont({
    fontWeight: weight && isNumber(weight) ? Number(weight) : 400,
    fontStyle: slant,
  });
  // A registered face carries its weight and slant in its file; only without one the system draws them.
  const drawn = face ?? {
    fontWeight: weight as TextStyle['fontWeight'],
    fontStyle: slant as TextStyle['fontStyle'],
  };
  const own: TextStyle = {
    color: color || theme[VARIANTS[colorVariant]] || colors.gray1000,
    ...(lineHeight !== undefined && { lineHeight }),
    ...(fontSize !== undefined && { fontSize }),
    ...(textAlign && { textAlign }),
  };
  return (
    <Text
      ellipsizeMode="tail"
      // what can be pressed is announced so, and reached with the Tab key
      role={props.onPress ? 'button' : undefined}
      {...props}
      style={[styles.size, drawn, own, rest]}
    />
  );
}

const styles = StyleSheet.create({ size: { fontSize: 14 } });
