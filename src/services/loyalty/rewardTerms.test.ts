import { translator } from '@/i18n/translator';
import { getLoyaltyRewarDescription, getLoyaltyRewardCondition } from './rewardTerms';

const words = { t: translator.t, formatCurrency: (amount: number) => `$${amount}` };
const all = {
  shippingCombineDiscount: true,
  orderCombineDiscount: true,
  productCombineDiscount: true,
};

test.each([
  ['percentage_discount', { discountValue: 15 }, [expect.stringContaining(' 15% discount')]],
  ['amount_discount', { discountValue: 0 }, []],
  ['free_product', { freeProducts: [{ title: 'Mug' }] }, [expect.stringMatching(/100% for Mug$/)]],
  ['free_product', { freeProducts: null }, []],
  ['bonus_point', { discountValue: 5 }, []],
])('a %s with %j says what it gives', (type, metadata, lines) => {
  expect(getLoyaltyRewarDescription({ ...words, type, metadata: metadata as never })).toEqual(
    lines,
  );
});

test.each([
  [
    'an amount with a minimum',
    'amount_discount',
    { minPurchase: 25, maxShippingFee: 9, expiredAt: '2026-03-05' },
    ['$25 minimum', 'until Mar 05, 2026', 'cannot be used with other', 'all eligible', 'one-time'],
  ],
  [
    'a percentage that combines with all',
    'percentage_discount',
    { minPurchase: 0, ...all },
    ['Never', 'with: Shipping discounts, Order discount, Product d', 'all eligible', 'one-time'],
  ],
  [
    'shipping, which never combines with shipping',
    'free_shipping',
    { minPurchase: 25, maxShippingFee: 9, shippingCombineDiscount: true },
    ['fee is $9', 'Never expire', 'all eligible', 'one-time'],
  ],
  ['store credit', 'store_credit', { minPurchase: 25, ...all }, ['$25 minimum', 'Never expire']],
])('the terms of %s', (_case, type, metadata, lines) => {
  const conditions = getLoyaltyRewardCondition({ ...words, type, metadata });
  // the last three are the same for all
  expect(conditions.slice(0, -3)).toEqual(lines.map((line) => expect.stringContaining(line)));
});
