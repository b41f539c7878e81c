import { useCallback, useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useProductVideoVisible } from '@/components/core/blocks/products/useProductVideoVisible';
import { useIsOnScreen } from '@/components/core/blocks/shared/useIsOnScreen';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { GridList } from '@/components/ui/GridList';
import { nestedList } from '@/components/ui/SnapList/nestedList';
import { useIsReady } from '@/components/ui/useIsReady';
import { useParams } from '@/navigation/routing/useParams';
import type { Product } from '@/services/products/types';
import { useProducts } from '@/services/search/useProducts';
import { EndOfList } from './EndOfList';
import type { ProductItemProps } from '@/components/product/ProductItem/types';
import { ListedProduct } from './ListedProduct';
import { NoProducts } from './NoProducts';

/** So many products ask for their stars together. */
const GROUP = 10;

const NONE: Product[] = [];
const idOf = ({ id }: Product) => id;
const PLACEHOLDERS = Array.from(
  { length: 6 },
  (_, index) => ({ id: `loading ${index}` }) as Product,
);

/** The list's products in columns, page after page to its end. */
export default function ProductResult({ settings = {}, elements }: ElementProps) {
  const { paddingHorizontalBlock } = useBlockData();
  const { bottom } = useSafeAreaInsets();
  const { loadProducts } = useParams('ProductsScreen');
  const list = useProducts();
  const isLoading = !useIsReady() || list.isLoading || Boolean(loadProducts);
  const products = isLoading ? PLACEHOLDERS : (list.products ?? NONE);

  const isPlayVideoFirst = Boolean(settings.play_video_first);
  const { checkIsVisibleVideo, onVideoEnd, viewabilityConfig, onViewableItemsChanged } =
    useProductVideoVisible(isPlayVideoFirst);
  const isOnScreen = useIsOnScreen();

  const design = elements?.product_item;
  const card = useMemo<ProductItemProps>(
    () => ({
      settings: { ...design?.settings, width: '100%' }, // of its cell
      elements: design?.elements,
      layout: settings.layout,
      isPlayVideoFirst,
      onVideoEnd,
    }),
    [design, settings.layout, isPlayVideoFirst, onVideoEnd],
  );
  const groups = useMemo(
    () =>
      products.flatMap((_, index) =>
        index % GROUP
          ? []
          : products
              .slice(index, index + GROUP)
              .map(({ id }) => id)
              .join(' '),
      ),
    [products],
  );
  const renderItem = useCallback(
    ({ item, index }: { item: Product; index: number }) => (
      <ListedProduct
        {...card}
        product={item}
        neighbours={isLoading ? '' : (groups[Math.floor(index / GROUP)] ?? '')}
        isLoading={isLoading}
        isPlayVideoCurrent={isOnScreen && checkIsVisibleVideo(item.id)}
      />
    ),
    [card, isLoading, isOnScreen, checkIsVisibleVideo, groups],
  );

  if (products.length === 0) return <NoProducts />;
  const columns = Number(settings.number_of_columns) || 2;
  const gap = Number(settings.gap) || 12;
  return (
    <GridList
      key={String(isLoading)}
      {...nestedList}
      scrollEnabled={false}
      data={products}
      keyExtractor={idOf}
      renderItem={renderItem}
      numColumns={columns}
      gap={gap}
      gapHorizontal={Number(settings.gap_horizontal) || 12}
      gapVertical={Number(settings.gap_vertical) || 12}
      paddingContainer={paddingHorizontalBlock}
      initialNumToRender={Math.ceil(10 / columns)}
      // Few cards at a time, so that the finger never waits for them.
      maxToRenderPerBatch={1}
      onEndReachedThreshold={1.5}
      onEndReached={list.hasFailedNextPage ? undefined : list.fetchNextPage}
      ListFooterComponent={EndOfList}
      contentContainerStyle={{ paddingBottom: bottom ? bottom + 16 : 32 }}
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={onViewableItemsChanged}
    />
  );
}
