import { replaceEqualDeep } from '@tanstack/react-query';
import { memo } from 'react';
import { Card } from './Card';
import { ProductItemSkeleton } from './ProductItemSkeleton';
import type { ProductItemProps } from './types';

/**
 * The card that every list shows a product with. It is drawn anew only when a property changed in value;
 * hand it the same functions each time.
 */
const ProductItem = memo(
  function ProductItem({ isLoading, product, ...props }: ProductItemProps) {
    return isLoading || !product?.id ? (
      <ProductItemSkeleton {...props} />
    ) : (
      <Card {...props} product={product} />
    );
  },
  (before, now) => replaceEqualDeep(before, now) === before,
);

export default ProductItem;
