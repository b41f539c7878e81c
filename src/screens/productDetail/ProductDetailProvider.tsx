import { useEffect, useEffectEvent, useLayoutEffect, useMemo, type ReactNode } from 'react';
import {
  ProductDetailFastProvider,
  useProductDetailStore,
  type ProductDetailState,
} from '@/components/product/productDetail/productDetailStore';
import type { Product } from '@/services/products/types';
import { useProductRecentlyViewedStore } from '@/stores/productRecentlyViewed';
import { eventManager } from '@/tracking/eventManager';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { SegmentActiveProduct } from './SegmentActiveProduct';
import { usePageSeed } from './usePageSeed';

interface ProductDetailProviderProps {
  product: Product;
  /** Where the shopper came from. */
  from?: string;
  children: ReactNode;
}

/** The store of a product's page, filled before the page is drawn. */
export function ProductDetailProvider({
  product,
  from = 'External',
  children,
}: ProductDetailProviderProps) {
  const seed = usePageSeed();
  const state = useMemo(() => seed(product), [seed, product]);

  const report = useEffectEvent(({ id, title }: Product) => {
    useProductRecentlyViewedStore.getState().addProduct(id);
    eventManager.trackViewProduct({
      product_id: cleanShopifyPrefix(id),
      product_name: title,
      from: { description: from },
    });
  });
  useEffect(() => report(product), [product]);

  return (
    <ProductDetailFastProvider value={state}>
      <Refill state={state} />
      <SegmentActiveProduct productId={cleanShopifyPrefix(product.id)} />
      {children}
    </ProductDetailFastProvider>
  );
}

/** The shop may send the product anew, or tell late which variants it hides. */
function Refill({ state }: { state: Partial<ProductDetailState> }) {
  const [, set] = useProductDetailStore(() => undefined);
  useLayoutEffect(() => set(state), [set, state]);
  return null;
}
