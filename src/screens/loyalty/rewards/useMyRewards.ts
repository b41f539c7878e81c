import { loyaltyIntegrateWith } from '@/services/loyalty/loyaltyApp';
import { useUsableRewards } from '@/services/loyalty/useUsableRewards';
import { useOnVisit } from '@/utils/useOnVisit';

/** The codes that can still be used, as the screen that is about them needs them. */
export function useMyRewards() {
  const { rewards, ...query } = useUsableRewards();
  // an order, the shop's till or another device may have used one
  useOnVisit(() => void query.refetchLoyaltyReward({ cancelRefetch: false }));

  return {
    // this app lists the oldest first
    rewards: loyaltyIntegrateWith() === 'yotpo_loyalty' ? rewards.toReversed() : rewards,
    isLoading: query.isLoading,
    hasFailed: query.hasFailed,
    paging: query.paging,
    refetch: () => void query.refetchLoyaltyReward(),
  };
}
