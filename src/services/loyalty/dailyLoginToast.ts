import type { Translate } from '@/i18n/translator';
import type { LoyaltyGain } from './types';

interface ToastContent {
  t: Translate;
  reward: LoyaltyGain;
  formatCurrency: (amount: number) => string;
}

/** What people read about the gift of a check-in. */
export function loyaltyDailyLoginToastContent({
  t,
  reward: { points, reward },
  formatCurrency,
}: ToastContent) {
  const say = (kind: string, value?: string | number) =>
    t(`integrations:daily_login_success_toast_type_${kind}`, { reward: value });
  if (points && !reward) return say('points', points);
  const { discountValue = 0, rewardValue = 0 } = reward?.metadata ?? {};
  switch (reward?.type) {
    case 'percentage_discount':
      return say(reward.type, `${discountValue}%`);
    case 'amount_discount':
      return say(reward.type, formatCurrency(discountValue));
    case 'store_credit':
      return say(reward.type, formatCurrency(rewardValue));
    case 'free_shipping':
    case 'free_product':
      return say(reward.type, reward.title);
    default:
      return t('integrations:toast_daily_app_login_success');
  }
}
