import { useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { Shelf } from '@/components/core/blocks/shared/Shelf';
import ProductItem from '@/components/product/ProductItem';
import type { AddedToCartProduct } from '@/components/product/ProductItem/types';
import { useCardWidth } from '@/components/product/ProductItem/useCardDesign';
import { productsQueryService } from '@/services/products/productsQueryService';
import type { Product } from '@/services/products/types';

interface ChatProductsProps {
  ids: string[];
  onAddToCart: (product: AddedToCartProduct) => void;
}

const keyOf = (product: Product | undefined, index: number) => product?.id ?? String(index);

/** The products of an answer in a row. Without any that the shop still has there is none. */
export function ChatProducts({ ids, onAddToCart }: ChatProductsProps) {
  const { data, isPending } = useQuery(productsQueryService.getProductByIds({ ids }));
  const found = data?.data.data.nodes?.filter((product) => product !== null) ?? [];
  const products: (Product | undefined)[] = isPending
    ? ids.slice(0, 2).map(() => undefined)
    : found;
  const width = useCardWidth();
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<Product | undefined>) => (
      <ProductItem
        product={item}
        containerStyle={{ width }}
        from="AI Concierge"
        onAddToCart={onAddToCart}
      />
    ),
    [width, onAddToCart],
  );
  if (products.length === 0) return null;
  return (
    <Shelf data={products} keyExtractor={keyOf} renderItem={renderItem} padding={16} gap={8} />
  );
}
