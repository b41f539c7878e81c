import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { EndOfList } from '@/components/ui/EndOfList';
import { GridList } from '@/components/ui/GridList';
import { nestedList } from '@/components/ui/SnapList/nestedList';
import { useIsReady } from '@/components/ui/useIsReady';
import { useParams } from '@/routing/useParams';
import type { Product } from '@/services/products/types';
import { useList, useListPages } from '../listContext';
import { NoProducts } from './NoProducts';
import { useCards } from './useCards';

const NONE: Product[] = [];
const PLACEHOLDERS = Array.from({ length: 6 }, (_, id) => ({ id: `loading ${id}` }) as Product);
const idOf = ({ id }: Product) => id;

/** The list's products in columns, page after page to its end. */
export default function ProductResult(element: ElementProps) {
  const { paddingHorizontalBlock } = useBlockData();
  const { bottom } = useSafeAreaInsets();
  const { loadProducts } = useParams('ProductsScreen');
  const list = useList();
  const { products: listed = NONE, onEndReached, ...end } = useListPages();
  const isLoading = !useIsReady() || list.isLoading || Boolean(loadProducts);
  const products = isLoading ? PLACEHOLDERS : listed;
  const cards = useCards(element, { products, isLoading });
  if (products.length === 0) return <NoProducts />;

  const { number_of_columns, gap, gap_horizontal, gap_vertical } = element.settings ?? {};
  const columns = Number(number_of_columns) || 2;
  return (
    <GridList
      key={String(isLoading)}
      {...nestedList}
      {...cards}
      scrollEnabled={false}
      data={products}
      keyExtractor={idOf}
      numColumns={columns}
      gap={Number(gap ?? 12)}
      gapHorizontal={Number(gap_horizontal ?? 12)}
      gapVertical={Number(gap_vertical ?? 12)}
      paddingContainer={paddingHorizontalBlock}
      initialNumToRender={Math.ceil(10 / columns)}
      // One row at a time, so that the finger never waits for them.
      maxToRenderPerBatch={1}
      onEndReachedThreshold={1.5}
      onEndReached={onEndReached}
      ListFooterComponent={isLoading ? undefined : <EndOfList {...end} />}
      contentContainerStyle={{ paddingBottom: bottom ? bottom + 16 : 32 }}
    />
  );
}
