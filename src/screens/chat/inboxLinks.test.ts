import { readInboxLink } from './inboxLinks';

const shop = 'https://shop.example';
const line = (number: number, quantity: number) => ({
  merchandiseId: `gid://shopify/ProductVariant/${number}`,
  quantity,
});

test.each([
  [
    'puts a variant into the cart',
    '/cart/add?id=123&quantity=2',
    { kind: 'add', line: line(123, 2) },
  ],
  ['takes one where no number is given', '/cart/add?id=123', { kind: 'add', line: line(123, 1) }],
  [
    'buys the first of several pairs',
    '/cart/123:2,456:1?ref=a',
    { kind: 'buy', line: line(123, 2) },
  ],
  [
    'applies a code, without the query',
    '/discount/5%25%20OFF?redirect=/cart/1:1',
    { kind: 'discount', code: '5% OFF' },
  ],
  ['applies a code that nobody can decode', '/discount/100%', { kind: 'discount', code: '100%' }],
  ['leads nowhere for a page of the shop', '/products/cart', undefined],
  ['leads nowhere for the cart itself', '/cart', undefined],
])('a link of the chat %s', (_case, path, wanted) => {
  expect(readInboxLink(shop + path)).toEqual(wanted);
});
