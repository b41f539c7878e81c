import { useCurrency } from '@/i18n/money';
import { useTranslation } from '@/i18n/translator';
import { getRewardTitle } from '@/services/loyalty/rewardTitle';
import type { LoyaltyReward } from '@/services/loyalty/types';

/** What a reward is called. */
export function useRewardTitle({ type, title, metadata }: LoyaltyReward) {
  const { t } = useTranslation();
  const { formatCurrency } = useCurrency();
  return getRewardTitle({ t, formatCurrency, type, title, ...metadata });
}
