import { memo } from 'react';
import ProductItem from '@/components/product/ProductItem';
import type { ProductItemProps } from '@/components/product/ProductItem/types';
import type { Product } from '@/services/products/types';
import { useRatingReviewByApi } from '@/services/reviews/useRatingReviewByApi';

interface ListedProductProps extends ProductItemProps {
  product: Product;
  /** The ids of the products whose stars are asked for together, with blanks between them. */
  neighbours: string;
  /** Tells that the product brings a gift. */
  giftIcon?: string;
}

/** A card of the list. The cards that are there stay as they are when further ones arrive. */
export const ListedProduct = memo(function ListedProduct({
  neighbours,
  giftIcon,
  ...card
}: ListedProductProps) {
  const { filterReview } = useRatingReviewByApi({ productIds: neighbours.split(' ') });
  return (
    <ProductItem
      {...card}
      productCustomize={{ rating: filterReview(card.product.id), kelvoIcon: giftIcon }}
      containerStyle={FILLING}
      from="Product List"
    />
  );
});

const FILLING = { flexGrow: 1 };
