import { bareNumber } from './shopifyId';

test.each([
  ['by its number', '44012345678901', 44012345678901],
  ['by a text, where a number would name another', '9007199254740993', '9007199254740993'],
])('outside apps know a product %s', (_case, id, known) => {
  expect(bareNumber(`gid://shopify/Product/${id}`)).toBe(known);
});
