import type { ProductVariant } from '@/services/products/types';
import { openingVariant } from './openingVariant';

const variant = (id: number, size: string) =>
  ({
    id: `gid://shopify/ProductVariant/${id}`,
    selectedOptions: [{ name: 'Size', value: size }],
  }) as ProductVariant;
const small = variant(1, 'S');
const medium = variant(2, 'M');
const large = variant(3, 'L');
const all = [small, medium, large];

test.each([
  ['nothing is chosen when nobody asks for a variant', all, {}, undefined],
  ['the only variant is chosen', [small], {}, small],
  ['a link names it by its number', all, { variantId: '2' }, medium],
  ['an order names it by its options', all, large, large],
  ['the number counts more than the options', all, { ...large, variantId: 2 }, medium],
  ['a variant that is gone is nobody', all, { variantId: 9 }, undefined],
  [
    'a merchant who wants the first one gets it',
    all,
    { variantId: 2, selectedOptions: large.selectedOptions, wantsFirst: true },
    small,
  ],
])('%s', (_case, variants, wanted, chosen) => {
  expect(openingVariant(variants, { wantsFirst: false, ...wanted })).toBe(chosen);
});
