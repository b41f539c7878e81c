import { GridList } from '@/components/ui/GridList';
import type { DesignElement } from '@/stores/branding';
import { ProductItemSkeleton } from './ProductItem/ProductItemSkeleton';

interface ProductsSkeletonProps extends DesignElement {
  numberOfColumn?: number;
  numberOfItem?: number;
  gap?: number;
  /** The free space at each side, where it differs from that of the container. */
  padding?: number;
  paddingContainer?: number;
  layout?: 'row' | 'column';
}

/** Stands in for a grid of cards that is still loading. */
export function ProductsSkeleton({
  numberOfColumn = 2,
  numberOfItem = 2,
  gap = 8,
  padding,
  paddingContainer = 0,
  ...card
}: ProductsSkeletonProps) {
  return (
    <GridList
      scrollEnabled={false}
      data={Array.from({ length: numberOfItem }, (_, index) => index)}
      keyExtractor={String}
      numColumns={numberOfColumn}
      gap={gap}
      paddingContainer={padding || paddingContainer}
      renderItem={() => <ProductItemSkeleton {...card} width="100%" />}
    />
  );
}
