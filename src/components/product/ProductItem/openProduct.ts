import { onlineStorePageShops } from '@/config/onlineStorePages';
import { push } from '@/routing/navigate';
import type { Product } from '@/services/products/types';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { addShopifyPrefix, cleanShopifyPrefix } from '@/utils/shopifyId';

/** The page of the online store, for the products that the shop shows only there. */
function onlineStorePage({ tags = [], collections, onlineStoreUrl }: Product) {
  const { shopDomain } = useShopPreviewStore.getState().shopPreview ?? {};
  const shop = onlineStorePageShops[shopDomain ?? ''];
  const isThere =
    shop?.tags?.some((tag) => tags.includes(tag)) ||
    collections?.nodes.some(({ id, handle }) =>
      shop?.collections?.some((each) => each === handle || each === cleanShopifyPrefix(id)),
    );
  return isThere ? onlineStoreUrl : undefined;
}

/** Opens a product's page; a whole record shows there at once. `from` tells where the shopper was. */
export function openProduct(product: Product, from?: string) {
  const url = onlineStorePage(product);
  if (url) push('WebviewScreen', { url });
  else
    push('ProductDetailScreen', {
      productId: addShopifyPrefix(product.id),
      from,
      product: product.media?.nodes ? product : undefined,
    });
}
