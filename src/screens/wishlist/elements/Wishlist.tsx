import { useCallback, useMemo } from 'react';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { ProductsSkeleton } from '@/components/product/ProductsSkeleton';
import { GridList } from '@/components/ui/GridList';
import { useIsReady } from '@/components/ui/useIsReady';
import type { Product } from '@/services/products/types';
import { useRatingReviewByApi } from '@/services/reviews/useRatingReviewByApi';
import { useTodaysWishlist } from '@/services/wishlist/useTodaysWishlist';
import { useWishlist } from '@/services/wishlist/useWishlist';
import { useWishlistStore } from '@/stores/wishlist';
import { WishlistItem } from './WishlistItem';

const idOf = ({ id }: Product) => id;

/** The products that the shopper saved, newest first. */
export default function Wishlist({ settings, elements = {} }: ElementProps) {
  const block = useBlockData().parentBlockSettings;
  useTodaysWishlist();
  const products = useWishlistStore((state) => state.wishlist) as Product[];
  const { isLoadingWishlistIds, isLoadingProducts } = useWishlist();
  const isReady = useIsReady();
  const productIds = useMemo(() => products.map(idOf), [products]);
  const { filterReview } = useRatingReviewByApi({ productIds });

  const buttonGap = elements.button?.settings?.gap;
  const renderItem = useCallback(
    ({ item }: { item: Product }) => (
      <WishlistItem product={item} rating={filterReview(item.id)} buttonGap={buttonGap} />
    ),
    [filterReview, buttonGap],
  );

  if (!isReady || isLoadingWishlistIds || isLoadingProducts)
    return (
      <ProductsSkeleton
        numberOfItem={6}
        gap={settings?.gap || 8}
        paddingContainer={block.padding || 16}
      />
    );
  return (
    <GridList
      data={products}
      keyExtractor={idOf}
      renderItem={renderItem}
      gap={8}
      paddingContainer={block.padding_horizontal ?? 16}
      scrollEnabled={products.length > 0}
      contentContainerStyle={{ minHeight: block.min_height, paddingBottom: block.padding_bottom }}
    />
  );
}
