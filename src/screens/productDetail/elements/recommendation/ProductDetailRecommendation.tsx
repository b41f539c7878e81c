import { useEffect } from 'react';
import { Shelf } from '@/components/core/blocks/shared/Shelf';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import ProductItem from '@/components/product/ProductItem';
import { useCardWidth } from '@/components/product/ProductItem/useCardDesign';
import { useKelvoCustomizeProducts } from '@/services/integrations/kelvo/useKelvoCustomizeProducts';
import { useRatingReviewByApi } from '@/services/reviews/useRatingReviewByApi';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { useRecommendations } from './useRecommendations';

const GAP = 12;

/** Products that go well with the one on the page, in a row that is swiped through. */
export default function ProductDetailRecommendation({ settings = {}, elements }: ElementProps) {
  const { paddingHorizontalBlock: padding, setStyle } = useBlockData();
  const { products, isLoading } = useRecommendations(settings);
  const { productReviews } = useRatingReviewByApi({ productIds: products.map(({ id }) => id) });
  const gifts = useKelvoCustomizeProducts({ productDetailList: products });
  const design = elements?.product_item;
  const width = useCardWidth(design);
  const step = width + GAP;

  const isEmpty = !isLoading && products.length === 0;
  useEffect(() => {
    setStyle(isEmpty ? { display: 'none' } : undefined); // a heading over nothing
  }, [isEmpty, setStyle]);

  const placeholders = Array.from({ length: Number(settings.no_of_product) || 1 }, () => undefined);
  return (
    <Shelf
      data={isLoading ? placeholders : products}
      keyExtractor={(product, index) => product?.id ?? String(index)}
      renderItem={({ item: product }) => (
        <ProductItem
          {...design}
          product={product}
          isLoading={isLoading}
          productCustomize={{
            rating: productReviews[cleanShopifyPrefix(product?.id)],
            kelvoIcon: gifts.checkProductIsHasGift(product?.id) && gifts.customizeData?.icon,
          }}
          containerStyle={{ width }}
          from="Product Recommendation"
        />
      )}
      getItemLayout={(_data, index) => ({ length: step, offset: step * index, index })}
      initialNumToRender={4}
      padding={padding}
      gap={GAP}
    />
  );
}
