import { TRANSLATION_KEYS } from '@/config/loyalty';
import type { Translate } from '@/i18n/translator';
import { loyaltyIntegrateWith } from './loyaltyApp';

interface RewardTitleParams {
  t: Translate;
  formatCurrency: (amount: number) => string;
  type?: string;
  /** As the loyalty app calls it. */
  title?: string;
  freeProducts?: { title?: string }[] | null;
  discountValue?: number | string;
}

/** What a reward is called. Vellmark's merchants word it by the kind of reward, in each language. */
export function getRewardTitle({
  t,
  formatCurrency,
  type,
  title = '',
  ...reward
}: RewardTitleParams) {
  if (loyaltyIntegrateWith() !== 'vellmark') return title;
  const value = Number(reward.discountValue) || 0;
  const products = (reward.freeProducts ?? []).flatMap((product) => product?.title || []);
  switch (type) {
    case 'amount_discount':
      return t(TRANSLATION_KEYS.AMOUNT_DISCOUNT_SUBTITLE, { string_amount: formatCurrency(value) });
    case 'percentage_discount':
      return value
        ? t(TRANSLATION_KEYS.PERCENTAGE_DISCOUNT, { string_percentage: `${value}%` })
        : title;
    case 'free_shipping':
      return t(TRANSLATION_KEYS.FREE_SHIPPING);
    case 'free_product':
      return value
        ? t(TRANSLATION_KEYS.FREE_PRODUCT_SUBTITLE, {
            string_amount: formatCurrency(value),
            product_title: products[0] ?? '',
          })
        : t(TRANSLATION_KEYS.TOTALLY_FREE_PRODUCT_SUBTITLE, { product_title: products.join(',') });
    default:
      return title;
  }
}
