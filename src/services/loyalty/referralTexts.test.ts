import { translator } from '@/i18n/translator';
import { formatLoyaltyPoints } from './pointTexts';
import { _rewardForReferredContent } from './referralTexts';

test.each([
  ['amount_discount', 10, 50, 'a $10 discount with a minimum purchase of $50'],
  ['amount_discount', 0, 50, undefined],
  ['percentage_discount', 12.5, 0, 'a 13% discount'],
  ['free_shipping', 0, 0, 'a free shipping discount'],
  ['free_shipping', 8, 0, 'a maximum $8 free shipping discount'],
  ['bonus_point', 1, 0, '1 point'],
  ['bonus_point', 1500, 0, '1,500 points'],
  ['free_product', 1, 0, undefined],
])('an invited friend gets for %s of %s from %s: %s', (event, rewardValue, minPurchase, text) => {
  const words = {
    t: translator.t,
    formatCurrency: (amount: number) => `$${amount}`,
    getPointBranding: (points: number) => (points === 1 ? 'point' : 'points'),
    formatLoyaltyPoints,
  };
  const rewardForReferred = { event, rewardValue, minPurchase };
  const loyaltyReferralReward = { rewardForReferring: { event: 'other' }, rewardForReferred };
  expect(_rewardForReferredContent({ ...words, loyaltyReferralReward })).toBe(text);
});
