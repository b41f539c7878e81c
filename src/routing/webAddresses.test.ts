import { useAppDesignStore } from '@/stores/appDesign';
import { useShopInfoStore, type ShopInfo } from '@/stores/shopInfo';
import { lookUpScreen } from './linkRoutes';
import { addressOf } from './routeAddresses';
import { formatShopifyUrl } from './shopAddress';
import { linkOf } from './webAddresses';

beforeAll(() =>
  useAppDesignStore.setState({
    home: [
      { id: 1, type: 'home', default: true },
      { id: 12, type: 'home' },
    ],
  }),
);

test.each([
  ['https://shop.example', 'home', ''],
  ['https://shop.example/en-us/', 'home', ''],
  ['https://shop.example/en/collections/all', 'products', 'all'],
  ['https://shop.example/collections/summer?sort_by=price#top', 'collection', 'handle-summer'],
  ['/products', 'collections', undefined],
  ['products/linen-shirt?variant=42', 'product', 'handle-linen-shirt'],
  ['/products/%C3%A1o-thun', 'product', 'handle-áo-thun'],
  ['/products/100%', 'product', 'handle-100%'],
  ['/account/login#recover', 'login', 'recover'],
  ['/account/recover', 'login', 'recover'],
  ['/account/login?return_to=/cart', 'login', undefined],
  ['/account/register', 'register', ''],
  ['/account/addresses', 'account', ''],
  ['https://shop.example/cart/', 'cart', ''],
])("the shop's address %s is the page %s with the id %s", (address, page, id) => {
  expect(formatShopifyUrl(address)).toMatchObject({ redirectPage: page });
  expect(formatShopifyUrl(address).resourceId).toBe(id);
});

test('articles and searches carry what they name', () => {
  expect(formatShopifyUrl('https://shop.example/blogs/news/launch')).toMatchObject({
    params: { blogHandle: 'news', articleHandle: 'launch' },
    screenName: 'BlogPostDetailScreen',
  });
  const search = formatShopifyUrl('https://shop.example/search?type=product&q=linen+shirt%26hat');
  expect(search.params.searchText).toBe('linen shirt&hat');
});

test.each(['/blogs/news', '/blogs/news/tagged/care'])(
  "%s holds many articles: the shop's page opens",
  (address) => {
    useShopInfoStore.setState({
      shopInfo: { shop: { shop_url: 'https://shop.example' } } as ShopInfo,
    });
    expect(lookUpScreen(linkOf(address))).toEqual({
      screen: 'ExternalLinkScreen',
      options: { url: 'https://shop.example/blogs/news' },
    });
  },
);

test.each([
  '/home/12',
  '/collections',
  '/collections/all',
  '/collections/summer%20sale',
  '/collection/7',
  '/products/linen-shirt?variant=42',
  '/product/41',
  '/search?q=linen%20%26%20wool',
  '/cart',
  '/account',
  '/orders',
  '/order_detail/1001',
  '/wishlist',
  '/notifications',
  '/setting',
  '/loyalty',
  '/blogs/news/launch',
  '/external_url?url=https%3A%2F%2Fexample.com%2Fcare%3Fpage%3D2',
])('the screen that %s opens has that address again', (address) => {
  const { screen: name, options: params } = lookUpScreen(linkOf(address))!;
  expect(addressOf({ routes: [{ name: 'DrawerNavigator' }, { name, params }] })).toBe(address);
});

const shirt = { id: 'gid://shopify/Product/41', handle: 'linen-shirt', title: 'Shirt' };
test.each([
  [
    'a product is named by its handle',
    'ProductDetailScreen',
    { product: shirt },
    '/products/linen-shirt',
  ],
  [
    'an article is named by its handles',
    'BlogPostDetailScreen',
    { blogPost: { id: 'gid://shopify/Article/5', handle: 'linen', blog: { handle: 'journal' } } },
    '/blogs/journal/linen',
  ],
  ['a checkout shows the address below it', 'CheckoutScreen', { checkoutUrl: 'x' }, '/cart'],
  [
    'a signed web page shows the address below it',
    'ExternalLinkScreen',
    { url: 'https://a.example/?access_token=x' },
    '/cart',
  ],
])('%s', (_case, name, params, address) => {
  expect(addressOf({ routes: [{ name: 'CartNavigator' }, { name, params }] })).toBe(address);
});
