import { isNumber } from '@/utils/isNumber';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import type { ParamsOf } from './routeParams';

const SECRETS =
  /[?&#][^=&#]*(token|key|secret|signature|hmac|auth(?!or)|session|password|code)[^=&#]*=/i;
const isPublic = (url: string) => !SECRETS.test(url) && !/^https?:\/\/[^/?#]*@/i.test(url);

/** Shopify's own address by the handle, ours by the number; nothing for a thing without either. */
function shopAddress(kind: 'product' | 'collection', handle: unknown, id: unknown) {
  if (handle) return `/${kind}s/${encodeURIComponent(String(handle))}`;
  const number = cleanShopifyPrefix(id as string);
  return number && isNumber(number) ? `/${kind}/${number}` : undefined;
}

/** The addresses of pages that say more than their name; each holds only what a link can say. */
export const pageAddresses = {
  product({ productId, productIdType, product, variantId }: ParamsOf<'ProductDetailScreen'>) {
    const handle = productIdType === 'handle' ? productId : product?.handle;
    const address = shopAddress('product', handle, productId ?? product?.id);
    const variant = cleanShopifyPrefix(variantId);
    return address && variant ? `${address}?variant=${encodeURIComponent(variant)}` : address;
  },
  products(params: ParamsOf<'ProductsScreen'>) {
    const { campaignId, searchText, collection, collectionIdType } = params;
    if (campaignId) return `/campaign/${campaignId}`;
    if (searchText) return `/search?q=${encodeURIComponent(searchText)}`;
    if (params.productIds) return undefined;
    const id = params.collectionId ?? collection?.id;
    if (!id) return '/collections/all';
    return shopAddress('collection', collectionIdType === 'handle' ? id : collection?.handle, id);
  },
  collections({ campaignId, collectionIds }: ParamsOf<'CollectionScreen'>) {
    if (campaignId) return `/campaign/${campaignId}`;
    return collectionIds ? undefined : '/collections';
  },
  article({ blogPost, blogHandle = blogPost?.blog?.handle, id }: ParamsOf<'BlogPostDetailScreen'>) {
    const handle = blogPost?.handle ?? id;
    return blogHandle && handle
      ? `/blogs/${encodeURIComponent(blogHandle)}/${encodeURIComponent(handle)}`
      : undefined;
  },
  orders: ({ orderId }: ParamsOf<'OrderListScreen'>) =>
    orderId ? `/order_detail/${encodeURIComponent(cleanShopifyPrefix(orderId))}` : '/orders',
  outside: ({ url }: ParamsOf<'ExternalLinkScreen'>) =>
    url && isPublic(url) ? `/external_url?url=${encodeURIComponent(url)}` : undefined,
};
