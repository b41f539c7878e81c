import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

const SIDES = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;
/** For a design's `text_align`; nothing when it names no side. */
export const sideOf = (align: unknown) =>
  Object.hasOwn(SIDES, String(align)) ? SIDES[align as keyof typeof SIDES] : undefined;

interface ArrangedProps {
  /** Of the second child to the first: "upper_price" above it, "inline_price" beside it, else below. */
  position: unknown;
  /** The side that both keep to: "left", "center" or "right". */
  align?: unknown;
  children: [first: ReactNode, second: ReactNode];
  style?: StyleProp<ViewStyle>;
}

/** Two pieces of a product's texts, in the places that the design gives them. */
export function Arranged({ position, align, children: [first, second], style }: ArrangedProps) {
  const isAbove = position === 'upper_price' || position === 'upper_name';
  const side = sideOf(align);
  return (
    <View
      style={[
        position === 'inline_price'
          ? [styles.inline, { justifyContent: side }]
          : { alignItems: side },
        style,
      ]}
    >
      {isAbove ? second : first}
      {isAbove ? first : second}
    </View>
  );
}

const styles = StyleSheet.create({
  inline: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
});
