import { useCallback, useMemo } from 'react';
import { useProductVideoVisible } from '@/components/core/blocks/products/useProductVideoVisible';
import { useIsOnScreen } from '@/components/core/blocks/shared/useIsOnScreen';
import type { ElementProps } from '@/components/core/engine/registry';
import type { ProductItemProps } from '@/components/product/ProductItem/types';
import { useKelvoCustomizeProducts } from '@/services/integrations/kelvo/useKelvoCustomizeProducts';
import type { Product } from '@/services/products/types';
import { ListedProduct } from './ListedProduct';

/** So many products ask for their stars together: an address can't name a thousand. */
const GROUP = 10;

const groupsOf = (products: Product[]) =>
  Array.from({ length: Math.ceil(products.length / GROUP) }, (_, group) =>
    products
      .slice(group * GROUP, (group + 1) * GROUP)
      .map(({ id }) => id)
      .join(' '),
  );

/** Draws the list's products as the design has them, their videos one after the other. */
export function useCards(
  { settings = {}, elements }: ElementProps,
  { products, isLoading }: { products: Product[]; isLoading: boolean },
) {
  const isPlayVideoFirst = Boolean(settings.play_video_first);
  const { checkIsVisibleVideo, onVideoEnd, viewabilityConfig, onViewableItemsChanged } =
    useProductVideoVisible(isPlayVideoFirst);
  const isOnScreen = useIsOnScreen();

  const { customizeData, checkProductIsHasGift } = useKelvoCustomizeProducts({
    productDetailList: isLoading ? undefined : products,
  });
  const design = elements?.product_item;
  const card = useMemo<ProductItemProps>(
    () => ({
      settings: { ...design?.settings, width: '100%' }, // of its cell
      elements: design?.elements,
      layout: settings.layout,
      isPlayVideoFirst,
      onVideoEnd,
      isLoading,
    }),
    [design, settings.layout, isPlayVideoFirst, onVideoEnd, isLoading],
  );
  const groups = useMemo(() => (isLoading ? [] : groupsOf(products)), [products, isLoading]);
  const renderItem = useCallback(
    ({ item, index }: { item: Product; index: number }) => (
      <ListedProduct
        {...card}
        product={item}
        neighbours={groups[Math.floor(index / GROUP)] ?? ''}
        giftIcon={checkProductIsHasGift(item.id) && customizeData?.icon}
        isPlayVideoCurrent={isOnScreen && checkIsVisibleVideo(item.id)}
      />
    ),
    [card, groups, customizeData, checkProductIsHasGift, isOnScreen, checkIsVisibleVideo],
  );
  return { renderItem, viewabilityConfig, onViewableItemsChanged };
}
