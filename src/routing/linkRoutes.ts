import { getQueryCache } from '@/services/clients/queryClient';
import type { Campaign } from '@/services/utils/types';
import { utilsQueryKeys } from '@/services/utils/utilsQueryService';
import { getShopInfo } from '@/stores/shopInfo';
import { useAppDesignStore } from '@/stores/appDesign';
import { webAddress } from '@/utils/addressKind';
import { isNumber } from '@/utils/isNumber';
import { addShopifyPrefix } from '@/utils/shopifyId';
import { checkIsInBottomBar } from './bottomTabs';
import { getHomeScreenDefault, homeRoute } from './homeScreen';
import type { LinkRoute, ParamsOf, RouteName } from './routeParams';

/** Where a link of the merchant's design leads: a page word and an id, as in "collection_id=12". */
export interface RedirectTarget {
  redirectPage?: string;
  redirectId?: string | number;
  params?: LinkParams;
  /** "navigate" goes there at once, also right after another press. */
  type?: 'push' | 'navigate';
}

export interface LinkParams {
  url?: string;
  variant?: string;
  blogHandle?: string;
  articleHandle?: string;
  searchText?: string;
  title?: string;
  [member: string]: unknown;
}

interface LinkedPage {
  page: string;
  id: string;
  params: LinkParams;
  /** What a campaign adds to the list that it opens. */
  campaign?: ParamsOf<'ProductsScreen'> & ParamsOf<'CollectionScreen'>;
}

const HANDLE = 'handle-';

/** "screen=cart" is the page "cart", "screen=12" a home screen. */
export function readPage({ redirectPage, redirectId, params }: RedirectTarget): LinkedPage {
  const page = redirectPage ?? '';
  const id = String(redirectId ?? '').trim();
  const isWord = page === 'screen' && !isNumber(id);
  return { page: isWord ? id : page, id: isWord ? '' : id, params: params ?? {} };
}

/** A campaign leads to what it discounts: products before collections, a single one to its own page. */
function readCampaign({ id, params }: LinkedPage): LinkedPage | undefined {
  const campaigns = getQueryCache<Campaign[]>(utilsQueryKeys.campaigns())?.data;
  const found = campaigns?.find((campaign) => campaign.id === Number(id));
  const { products, collections } = found?.in_app?.product_badge?.discount_detail ?? {};
  const kinds = [
    ['product', products, { productIds: products, onlyTitle: true }],
    ['collection', collections, { collectionIds: collections }],
  ] as const;
  for (const [page, ids, list] of kinds) {
    if (ids?.length === 1) return { page, id: String(ids[0]), params };
    const campaign = { ...list, title: found?.name, campaignId: found?.id };
    if (ids?.length > 1) return { page: `${page}s`, id: '', params, campaign };
  }
  return undefined;
}

/** A number is Shopify's id; everything else is a handle, with or without its mark. */
const idOf = (kind: 'collection' | 'product', id: string) => ({
  [`${kind}Id`]: isNumber(id) ? addShopifyPrefix(id, { type: kind }) : id.replace(HANDLE, ''),
  [`${kind}IdType`]: isNumber(id) ? 'id' : 'handle',
});

type ReadRoute = (page: LinkedPage) => LinkRoute | undefined;
const to =
  <Name extends RouteName>(screen: Name, options?: ParamsOf<Name>): ReadRoute =>
  ({ campaign }) =>
    ({ screen, options: { ...options, ...campaign } }) as LinkRoute;

/** Links outlive the home screens that they name: then they lead to the front one. */
const home: ReadRoute = ({ id }) => {
  const isThere = useAppDesignStore.getState().home.some((screen) => String(screen.id) === id);
  return { screen: isThere ? homeRoute(id) : getHomeScreenDefault(), options: {} };
};
const collection: ReadRoute = ({ id }) =>
  id ? { screen: 'ProductsScreen', options: idOf('collection', id) } : undefined;
const product: ReadRoute = ({ id, params }) =>
  id
    ? {
        screen: 'ProductDetailScreen',
        options: { ...idOf('product', id), variantId: params.variant, from: 'Navigate' },
      }
    : undefined;
/** The app shows articles; a whole blog is a page of the shop's website. */
const article: ReadRoute = ({ params: { blogHandle, articleHandle } }) => {
  if (articleHandle)
    return { screen: 'BlogPostDetailScreen', options: { id: articleHandle, blogHandle } };
  if (!blogHandle) return undefined;
  const url = `${getShopInfo()?.shop.shop_url}/blogs/${encodeURIComponent(blogHandle)}`;
  return { screen: 'ExternalLinkScreen', options: { url } };
};

/** What each page word of the merchant's design opens. */
const pages = new Map<string, ReadRoute>([
  ['', home],
  ['home', home],
  ['screen', home],
  ['custompage', home],
  ['collections', to('CollectionScreen')],
  ['collection', collection],
  ['collection_id', collection],
  ['products', to('ProductsScreen')],
  ['product', product],
  ['product_id', product],
  [
    'account',
    () =>
      checkIsInBottomBar('ProfileScreen')
        ? { screen: 'ProfileScreen' }
        : { screen: 'AccountScreen', options: { screen: 'ProfileScreen' } },
  ],
  ['notifications', to('NotificationScreen')],
  ['cart', to('CartNavigator', { screen: 'CartScreen' })],
  ['orders', to('AccountScreen', { screen: 'OrderListScreen' })],
  [
    'order_detail',
    ({ id }) => ({
      screen: 'AccountScreen',
      options: { screen: 'OrderListScreen', params: { orderId: id } },
    }),
  ],
  ['wishlist', to('WishlistScreen')],
  ['setting', to('SettingMenuScreen')],
  ['blogs', article],
  ['loyalty', to('LoyaltyNavigator', { screen: 'LoyaltyRootScreen' })],
  [
    'search',
    ({ params }) => ({ screen: 'ProductsScreen', options: { searchText: params.searchText } }),
  ],
  [
    'external_url',
    ({ id, params }) => {
      const url = webAddress(params.url || id);
      return url ? { screen: 'ExternalLinkScreen', options: { ...params, url } } : undefined;
    },
  ],
]);

/** The route that a link leads to. It opens nothing; "login" and "register" open a sheet and have none. */
export function lookUpScreen(link: RedirectTarget): LinkRoute | undefined {
  const named = readPage(link);
  const page = named.page === 'campaign' ? readCampaign(named) : named;
  return page && pages.get(page.page)?.(page);
}
