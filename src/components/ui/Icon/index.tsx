import type { ReactNode } from 'react';
import { View, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { useTheme } from '@/theme/theme';
import { SvgText, type SvgTextProps } from '../SvgText';
import { CachedIcon } from './CachedIcon';
import { CountBadge } from './CountBadge';
import { Glyph } from './Glyph';

export interface IconProps extends Omit<TextProps, 'style' | 'children'> {
  /** What is drawn: the first of these four that is given. */
  children?: ReactNode;
  /** The address of an SVG picture. */
  url?: string;
  /** A glyph of the icon font. */
  name?: string;
  /** The text of an SVG picture. */
  xml?: string;
  /** Edge of the square that the icon fills; 16 by default. */
  size?: number;
  /** By default the theme's icon colour. */
  color?: string;
  /** Reaches glyphs only, as do all properties of a text, such as `onPress`. */
  style?: StyleProp<TextStyle>;
  /** For pictures only; wins over size and colour. */
  xmlProps?: Omit<SvgTextProps, 'xml'>;
  /** A count over the icon's corner; none for 0. */
  badge?: number;
  badgeTop?: number;
}

/** The one icon component: a glyph, an SVG text or an SVG address, with a count if there is one. */
export function Icon({
  children,
  url,
  name,
  xml,
  size = 16,
  color,
  style,
  xmlProps,
  badge = 0,
  badgeTop,
  ...textProps
}: IconProps) {
  const { theme } = useTheme();
  const tint = color || theme.icon_color || theme.text;
  const box = { width: size, height: size };

  const draw = () => {
    if (children) return children;
    if (url) return <CachedIcon url={url} iconColor={tint} xmlSize={box} xmlProps={xmlProps} />;
    if (name) return <Glyph {...textProps} name={name} size={size} color={tint} style={style} />;
    return <SvgText xml={xml} fill={tint} color={tint} {...box} {...xmlProps} />;
  };

  return (
    <View>
      {draw()}
      {badge > 0 && <CountBadge count={badge} top={badgeTop} />}
    </View>
  );
}
