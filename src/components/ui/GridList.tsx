import { memo, useCallback, useMemo, useState, type ReactNode } from 'react';
import { View, type ListRenderItemInfo } from 'react-native';
import { SCREEN_WIDTH } from '@/config/constants';
import { FlatList, type FlatListProps } from './FlatList';

export interface GridListProps<Item> extends Omit<FlatListProps<Item>, 'renderItem'> {
  renderItem: (cell: ListRenderItemInfo<Item>) => ReactNode;
  gap?: number;
  /** Between the cells of a row; 0 counts as `gap`. */
  gapHorizontal?: number;
  /** Between the rows; 0 counts as `gap`. */
  gapVertical?: number;
  /** What the parent keeps free on each side: with it, the first drawing has the right width already. */
  paddingContainer?: number | string;
  /** The inset that the caller gives the content on each side through `contentContainerStyle`. */
  padding?: number;
  paddingHorizontal?: number;
}

/** A list in columns of equal width, with gaps between them and nothing around them. */
export function GridList<Item>({
  numColumns,
  gap = 0,
  gapHorizontal,
  gapVertical,
  paddingContainer = 0,
  padding,
  paddingHorizontal,
  columnWrapperStyle,
  renderItem,
  ...list
}: GridListProps<Item>) {
  const [width, setWidth] = useState(SCREEN_WIDTH - 2 * Number(paddingContainer));
  const columns = numColumns || 2;
  const columnGap = gapHorizontal || gap;
  const rowGap = gapVertical || gap;
  const inset = padding ?? paddingHorizontal ?? 0;
  const cellWidth = (width - 2 * inset - columnGap * (columns - 1)) / columns;

  const renderCell = useCallback(
    (cell: ListRenderItemInfo<Item>) => (
      <Cell
        {...cell}
        width={cellWidth}
        renderItem={renderItem as GridListProps<unknown>['renderItem']}
      />
    ),
    [cellWidth, renderItem],
  );
  const separator = useMemo(() => <View style={{ height: rowGap }} />, [rowGap]);

  return (
    <FlatList
      // a list can't change its number of columns
      key={columns}
      ItemSeparatorComponent={separator}
      // a list inside a hidden tab measures nothing
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      {...list}
      renderItem={renderCell}
      numColumns={columns}
      columnWrapperStyle={columns > 1 ? [{ gap: columnGap }, columnWrapperStyle] : undefined}
    />
  );
}

interface CellProps
  extends ListRenderItemInfo<unknown>, Pick<GridListProps<unknown>, 'renderItem'> {
  width: number;
}

/** A list draws all its rows anew whenever some are added; what stands in them stays as it is. */
const Cell = memo(({ width, renderItem, ...cell }: CellProps) => (
  <View style={{ width }}>{renderItem(cell)}</View>
));
