import { useMemo } from 'react';
import { View } from 'react-native';
import { FlatList, type FlatListProps } from '@/components/ui/FlatList';

interface ShelfProps<Item> extends FlatListProps<Item> {
  /** What the block keeps free at its sides: the row runs over it, and begins and ends behind it. */
  padding: number;
  gap: number;
}

/** A row that is swiped through, from one edge of the block to the other. */
export function Shelf<Item>({ padding, gap, style, ...list }: ShelfProps<Item>) {
  // Gaps of the content's own would count twice beside items that are not mounted.
  const space = useMemo(() => <View style={{ width: gap }} />, [gap]);
  return (
    <FlatList
      horizontal
      style={[{ marginHorizontal: -padding }, style]}
      contentContainerStyle={{ paddingHorizontal: padding }}
      ItemSeparatorComponent={space}
      {...list}
    />
  );
}
