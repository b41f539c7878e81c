import type { NavigationState, PartialState } from '@react-navigation/native';
import { isNumber } from '@/utils/isNumber';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { checkIsInBottomBar } from './bottomTabs';
import { getHomeScreenDefault } from './homeScreen';

// oxlint-disable-next-line typescript/no-explicit-any -- parameters of every kind of screen
type Params = Record<string, any>;

const SECRETS =
  /[?&#][^=&#]*(token|key|secret|signature|hmac|auth(?!or)|session|password|code)[^=&#]*=/i;
const isPublic = (url: string) => !SECRETS.test(url) && !/^https?:\/\/[^/?#]*@/i.test(url);

/** Shopify's own address by the handle, ours by the number; nothing for a thing without either. */
function shopAddress(kind: 'product' | 'collection', handle: unknown, id: unknown) {
  if (handle) return `/${kind}s/${encodeURIComponent(String(handle))}`;
  const number = cleanShopifyPrefix(id as string);
  return number && isNumber(number) ? `/${kind}/${number}` : undefined;
}

function productAddress({ productId, productIdType, product, variantId }: Params) {
  const handle = productIdType === 'handle' ? productId : product?.handle;
  const address = shopAddress('product', handle, productId ?? product?.id);
  const variant = cleanShopifyPrefix(variantId);
  return address && variant ? `${address}?variant=${encodeURIComponent(variant)}` : address;
}

function productsAddress(params: Params) {
  const { campaignId, searchText, collection, collectionIdType } = params;
  if (campaignId) return `/campaign/${campaignId}`;
  if (searchText) return `/search?q=${encodeURIComponent(searchText)}`;
  if (params.productIds) return undefined;
  const id = params.collectionId ?? collection?.id;
  if (!id) return '/collections/all';
  return shopAddress('collection', collectionIdType === 'handle' ? id : collection?.handle, id);
}

/** Only what a design link can open has an address, and only what the link says stands in it. */
const addresses: Record<string, ((params: Params) => string | undefined) | undefined> = {
  CollectionScreen: ({ campaignId, collectionIds }) => {
    if (campaignId) return `/campaign/${campaignId}`;
    return collectionIds ? undefined : '/collections';
  },
  ProductsScreen: productsAddress,
  ProductDetailScreen: productAddress,
  SearchProductScreen: () => (checkIsInBottomBar('SearchProductScreen') ? '/search' : undefined),
  AccountScreen: () => '/account',
  ProfileScreen: () => '/account',
  RegisterScreen: () => '/account/register',
  ForgotPasswordScreen: () => '/account/login#recover',
  OrderListScreen: ({ orderId }) =>
    orderId ? `/order_detail/${encodeURIComponent(cleanShopifyPrefix(orderId))}` : '/orders',
  NotificationScreen: () => '/notifications',
  CartNavigator: () => '/cart',
  WishlistScreen: () => '/wishlist',
  SettingMenuScreen: () => '/setting',
  LoyaltyNavigator: () => '/loyalty',
  BlogPostDetailScreen: ({ blogPost, blogHandle = blogPost?.blog?.handle, id }) => {
    const handle = blogPost?.handle ?? id;
    return blogHandle && handle
      ? `/blogs/${encodeURIComponent(blogHandle)}/${encodeURIComponent(handle)}`
      : undefined;
  },
  ExternalLinkScreen: ({ url }) =>
    url && isPublic(url) ? `/external_url?url=${encodeURIComponent(url)}` : undefined,
};

function addressOfRoute(name: string, params: Params) {
  if (!name.startsWith('HomeScreen')) return addresses[name]?.(params);
  const isFront = name === 'HomeScreen' || name === getHomeScreenDefault();
  return isFront ? '/' : `/home/${name.replace('HomeScreen-', '')}`;
}

type State = NavigationState | PartialState<NavigationState>;

/** The address of the screen in front, or of the nearest one below it that has one. */
export function addressOf(state: State): string | undefined {
  const front = state.index ?? state.routes.length - 1;
  // Behind a tab lies another tab, not what the shopper came from.
  const last = !state.type || state.type === 'stack' ? 0 : front;
  for (let index = front; index >= last; index -= 1) {
    const route = state.routes[index];
    const params: Params = route?.params ?? {};
    const inner: State | undefined =
      route?.state ??
      (params.screen ? { routes: [{ name: params.screen, params: params.params }] } : undefined);
    const address = (inner && addressOf(inner)) ?? (route && addressOfRoute(route.name, params));
    if (address) return address;
  }
  return undefined;
}
