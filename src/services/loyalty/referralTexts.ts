import type { Translate } from '@/i18n/translator';
import type { LoyaltyReferralGift, LoyaltyReferralReward } from './types';

interface Words {
  t: Translate;
  formatCurrency: (amount: number) => string;
  getPointBranding: (points: number) => string;
  formatLoyaltyPoints: (points: number) => string | undefined;
  loyaltyReferralReward?: LoyaltyReferralReward | null;
}

/** Such as "a $10.00 discount"; nothing for what can't be told in one line. */
function textOf(gift: LoyaltyReferralGift | undefined, words: Words) {
  const { t, formatCurrency, formatLoyaltyPoints, getPointBranding } = words;
  const value = Number(gift?.rewardValue) || 0;
  const minimum = Number(gift?.minPurchase) || 0;
  if (gift?.event === 'free_shipping')
    return value
      ? t('integrations:reward_max_free_shipping', { amount: formatCurrency(value) })
      : t('integrations:reward_free_shipping');
  if (!value) return undefined;

  const min_purchase = formatCurrency(minimum);
  if (gift?.event === 'bonus_point')
    return `${formatLoyaltyPoints(value)} ${getPointBranding(value)}`;
  if (gift?.event === 'amount_discount') {
    const amount = formatCurrency(value);
    return minimum
      ? t('integrations:reward_amount_discount_min_purchase', { amount, min_purchase })
      : t('integrations:reward_amount_discount', { amount });
  }
  if (gift?.event === 'percentage_discount') {
    const percentage = `${Math.round(value)}%`;
    return minimum
      ? t('integrations:reward_percentage_discount_min_purchase', { percentage, min_purchase })
      : t('integrations:reward_percentage_discount', { percentage });
  }
  return undefined;
}

/** What a customer gets for bringing a friend … */
export const _rewardForReferringContent = (words: Words) =>
  textOf(words.loyaltyReferralReward?.rewardForReferring, words);
/** … and what the friend gets. */
export const _rewardForReferredContent = (words: Words) =>
  textOf(words.loyaltyReferralReward?.rewardForReferred, words);
