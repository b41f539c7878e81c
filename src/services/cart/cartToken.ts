import { cleanShopifyPrefix } from '@/utils/shopifyId';

/** What names a cart in its global id; the key behind it only lets somebody in. */
export const cartToken = (cartId?: string) => cleanShopifyPrefix(cartId).split('?')[0] ?? '';
