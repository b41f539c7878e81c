import { useAppDesignStore } from '@/stores/appDesign';
import { useShopInfoStore, type ShopInfo } from '@/stores/shopInfo';
import { isCurrent } from './isCurrent';
import { formatShopifySideMenu, formatSideMenu } from './menuItems';

beforeAll(() => {
  useAppDesignStore.setState({
    home: [{ id: 1, type: 'home', default: true }],
    navigation: { bottom_bar: { is_enabled: true, data: [{ key: 'home' }, { key: 'search' }] } },
  });
  useShopInfoStore.setState({ shopInfo: { shop: { shop_url: 'https://loft.test' } } as ShopInfo });
});

test.each([
  ['a collection', 'https://loft.test/collections/new', 'handle-new', 'ProductsScreen'],
  ['the search', 'https://loft.test/search', '', 'SearchProductScreen'],
  [
    "a page of the merchant's own",
    '/pages/about',
    'https://loft.test/pages/about',
    'ExternalLinkScreen',
  ],
  [
    'a whole blog',
    'https://loft.test/blogs/journal',
    'https://loft.test/blogs/journal',
    'ExternalLinkScreen',
  ],
  [
    'a set of goods, which the website puts into the cart',
    '/cart/4410:2',
    'https://loft.test/cart/4410:2',
    'ExternalLinkScreen',
  ],
  ['another website', 'https://a.test/loft/', 'https://a.test/loft/', 'ExternalLinkScreen'],
  [
    "a partner's sale",
    'https://a.test/collections/sale',
    'https://a.test/collections/sale',
    'ExternalLinkScreen',
  ],
  ['the sign-in', 'https://loft.test/account/login#recover', 'recover', undefined],
  ['an address that runs code', 'javascript:alert(1)', 'javascript:alert(1)', undefined],
  ['an entry that only holds others', '#', '', 'HomeScreen-1'],
])("the website's menu leads to %s", (_case, url, resourceId, screenName) => {
  const [entry] = formatShopifySideMenu([{ title: 'Entry', url }]);
  expect(entry).toMatchObject({ resourceId });
  expect(entry?.screenName).toBe(screenName);
});

test("what is the shop's own opens in the app on any of its domains", () => {
  const url = 'https://loft.example/collections/new';
  const [entry] = formatShopifySideMenu([{ url, resourceId: 'gid://shopify/Collection/7' }]);
  expect(entry).toMatchObject({ resourceId: 'handle-new', screenName: 'ProductsScreen' });
});

const products = 'ProductsScreen';
test.each([
  ['the front page in its tab', 'screen=1', 'HomeScreen', undefined, true],
  ['the search in its tab', 'search', 'SearchProductScreen', undefined, true],
  ['the cart', 'cart', 'CartScreen', undefined, true],
  ['a collection', 'collection=7', products, { collectionId: 'gid://shopify/Collection/7' }, true],
  ['not another collection', 'collection=7', products, { collectionId: 'sale' }, false],
  ['not one collection for all products', 'products', products, { collectionId: 'sale' }, false],
  ['not a link that leads nowhere', 'none', 'HomeScreen', undefined, false],
])('the menu marks %s', (_case, redirect_to, name, params, isMarked) => {
  const [entry] = formatSideMenu([{ redirect_to }]);
  expect(isCurrent(entry!, { key: name, name, params })).toBe(isMarked);
});
