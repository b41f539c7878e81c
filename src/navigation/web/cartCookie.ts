import { cleanShopifyPrefix } from '@/utils/shopifyId';

/**
 * A script that gives a page of the shop's website the app's cart. It does nothing on pages of other
 * hosts, which the shopper may reach by a link.
 */
export function cartCookie(cartId: string, page: string) {
  const host = /^https?:\/\/([^/?#:]+)/i.exec(page)?.[1]?.toLowerCase() ?? '';
  const cart = encodeURIComponent(cleanShopifyPrefix(cartId));
  const cookie = `cart=${cart}; path=/; domain=${host}; secure; samesite=none`;
  return `if (location.hostname === ${JSON.stringify(host)}) document.cookie = ${JSON.stringify(cookie)}; true;`;
}
