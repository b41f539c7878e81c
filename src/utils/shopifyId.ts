/** Shopify names a thing by a global id; its own apps and ours by the bare number at its end. */
const PREFIXES = {
  product: 'gid://shopify/Product/',
  variant: 'gid://shopify/ProductVariant/',
  collection: 'gid://shopify/Collection/',
  cartLine: 'gid://shopify/CartLine/',
  cart: 'gid://shopify/Cart/',
  customer: 'gid://shopify/Customer/',
  article: 'gid://shopify/Article/',
} as const;
type ShopifyId = string | number | null | undefined;

/** The bare id; a handle, or an id of another kind, comes back unchanged. */
export const cleanShopifyPrefix = (id: ShopifyId) =>
  Object.values(PREFIXES).reduce((text, prefix) => text.replace(prefix, ''), String(id || ''));

/** As outside apps know it: a number, or a text where a number would lose digits; 0 without an id. */
export function bareNumber(id: ShopifyId) {
  const bare = cleanShopifyPrefix(id);
  return Number(bare) > Number.MAX_SAFE_INTEGER ? bare : Number(bare) || 0;
}

export function addShopifyPrefix(
  id: ShopifyId,
  { type = 'product' }: { type?: keyof typeof PREFIXES } = {},
) {
  const bare = cleanShopifyPrefix(id);
  return bare && PREFIXES[type] + bare;
}

export const compareShopifyId = (one: ShopifyId, other: ShopifyId) =>
  cleanShopifyPrefix(one) === cleanShopifyPrefix(other);
