import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/theme/palette';
import { Typography } from './Typography';

export interface CardProps {
  title?: string;
  /** Style of the box around the children. */
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Makes a card out of a view or a touchable, which takes all other properties. */
export function cardWithComponent<Props extends object = ComponentProps<typeof View>>(
  Component: ComponentType<Props> = View as ComponentType<object> as ComponentType<Props>,
) {
  const Box = Component as ComponentType<CardProps>;
  return function Card({
    title,
    containerStyle,
    style,
    children,
    ...props
  }: CardProps & Omit<Props, keyof CardProps>) {
    // on the card's own white the text must stay dark, also in a dark theme
    const isWhite = !StyleSheet.flatten(style)?.backgroundColor;
    return (
      <Box {...props} style={[styles.card, style]}>
        {title ? (
          <Typography
            fontWeight={600}
            color={isWhite ? colors.gray1000 : undefined}
            style={styles.title}
          >
            {title}
          </Typography>
        ) : null}
        <View style={containerStyle}>{children}</View>
      </Box>
    );
  };
}

/** A white box with a soft shadow. */
export const Card = cardWithComponent();

const styles = StyleSheet.create({
  card: {
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.04)',
  },
  title: { marginBottom: 20 },
});
