import { productPrices } from './productPrices';
import type { Product, ProductVariant } from './types';

const money = (amount: string) => ({ amount, currencyCode: 'USD' });
const variant = (price: string, before?: string) =>
  ({ price: money(price), compareAtPrice: before ? money(before) : null }) as ProductVariant;

test.each<
  [string, ProductVariant[], Parameters<typeof productPrices>[1], (string | number | undefined)[]]
>([
  [
    'the lowest price counts, as a number',
    [variant('100.0'), variant('20.0')],
    {},
    ['20.0', undefined, 0],
  ],
  [
    'of equal prices the one without an earlier price counts',
    [variant('20', '30'), variant('20')],
    {},
    ['20', undefined, 0],
  ],
  ['half a percent is rounded up', [variant('66.5', '100')], {}, ['66.5', '100', 34]],
  ['also of prices in cents', [variant('49.95', '90.00')], {}, ['49.95', '90.00', 45]],
  [
    'an earlier price below the present one is no discount',
    [variant('20', '15')],
    {},
    ['20', '15', 0],
  ],
  ['a variant without a price can count', [variant('5'), variant('0')], {}, ['0', undefined, 0]],
  [
    'unless the merchant hides such variants',
    [variant('0'), variant('5'), variant('3')],
    { hidesFree: true },
    ['3', undefined, 0],
  ],
  [
    'but a product that is free altogether has a price',
    [variant('0')],
    { hidesFree: true },
    ['0', undefined, 0],
  ],
  [
    'the chosen variant counts with its own earlier price',
    [variant('5', '10')],
    { variant: variant('8') },
    ['8', undefined, 0],
  ],
])('%s', (_case, nodes, settings, expected) => {
  const product = { variants: { nodes } } as Product;
  const { minPrice, minComparePrice, discountPercentage } = productPrices(product, settings);
  expect([minPrice?.amount, minComparePrice?.amount, discountPercentage]).toEqual(expected);
});
