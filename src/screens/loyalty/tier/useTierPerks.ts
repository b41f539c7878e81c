import { useCurrency } from '@/i18n/money';
import { useTranslation } from '@/i18n/translator';
import type { LoyaltyTier, LoyaltyTierReward } from '@/services/loyalty/types';
import { useLoyalty } from '@/services/loyalty/useLoyalty';
import { recordsOf } from '@/utils/records';

interface TierPerk {
  title: string;
  description: string;
}

/** Tells what a tier gives. Kinds that the app has no words for are left out. */
export function useTierPerks() {
  const { t } = useTranslation();
  const { formatCurrency } = useCurrency();
  const { formatLoyaltyPoints, getPointBranding, getCustomContentWithPointBranding } = useLoyalty();

  function describe({ event, rewardValue = 0, settings }: LoyaltyTierReward) {
    const say = (values?: Record<string, string | undefined>) =>
      t(`integrations:terms_voucher_benefit_${event}`, values);
    switch (event) {
      case 'amount_discount':
        return say({ amount: formatCurrency(rewardValue) });
      case 'percentage_discount':
        return say({ percentage: formatLoyaltyPoints(rewardValue) });
      case 'free_product': {
        const amount = settings?.maxAmount ? formatCurrency(settings.maxAmount) : '100%';
        return `${say({ amount })} ${recordsOf(settings?.freeProducts)[0]?.title ?? ''}`;
      }
      case 'free_shipping':
        return say();
      case 'bonus_point':
        return `+ ${formatLoyaltyPoints(rewardValue)} ${getPointBranding(rewardValue)}`;
      default:
        return undefined;
    }
  }

  return ({ rewards, benefits }: LoyaltyTier): TierPerk[] => {
    // without the one list, the other one doesn't count either
    if (!Array.isArray(rewards)) return [];
    const given = recordsOf<LoyaltyTierReward>(rewards).flatMap((reward) => {
      const description = describe(reward);
      if (!description) return [];
      const title =
        reward.event === 'bonus_point'
          ? getCustomContentWithPointBranding({
              key: 'bonus_point',
              pointValue: reward.rewardValue,
            })
          : (reward.title ?? '');
      return { title, description };
    });
    const lasting = recordsOf<NonNullable<LoyaltyTier['benefits']>[number]>(benefits)
      .filter(({ type }) => type === 'percentage')
      .map(({ amount = 0 }) => ({
        title: getCustomContentWithPointBranding({ key: 'tier_bonus_points' }),
        description: getCustomContentWithPointBranding({
          key: 'tier_bonus_points_description',
          percentageValue: formatLoyaltyPoints(amount),
        }),
      }));
    return [...given, ...lasting];
  };
}
