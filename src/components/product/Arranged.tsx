import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface ArrangedProps {
  /** Of the second child to the first: "upper_price" above it, "inline_price" beside it, else below. */
  position: unknown;
  children: [first: ReactNode, second: ReactNode];
  style?: StyleProp<ViewStyle>;
}

/** Two pieces of a product's texts, in the places that the design gives them. */
export function Arranged({ position, children: [first, second], style }: ArrangedProps) {
  const isAbove = position === 'upper_price' || position === 'upper_name';
  return (
    <View style={[position === 'inline_price' && styles.inline, style]}>
      {isAbove ? second : first}
      {isAbove ? first : second}
    </View>
  );
}

const styles = StyleSheet.create({
  inline: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
});
