import { useEffect, useEffectEvent, useMemo } from 'react';
import { dayjs } from '@/i18n/dates';
import type { LoyaltyReward } from './types';
import { useLoyaltyReward } from './useLoyaltyReward';

/** Its last day counts: the server knows the hour. */
const isUsable = ({ isUsed, metadata }: LoyaltyReward) =>
  !isUsed && !(metadata?.expiredAt && dayjs(metadata.expiredAt).isBefore(dayjs(), 'day'));

export const keyOfReward = ({ id, code }: LoyaltyReward) => `${id}-${code}`;

const asItComes = (page: LoyaltyReward[]) => page;

/** The customer's reward codes that are still good. A page without any brings the next one along. */
export function useUsableRewards(arrange = asItComes) {
  const query = useLoyaltyReward();
  const { rewardPages } = query;
  const rewards = useMemo(() => {
    const usable = rewardPages.flatMap((page) => arrange(page.filter(isUsable)));
    // one that moved on to the next page meanwhile shows once
    return [...new Map(usable.map((reward) => [keyOfReward(reward), reward])).values()];
  }, [rewardPages, arrange]);

  const fetchNextPage = useEffectEvent(query.fetchNextPageLoyaltyReward);
  useEffect(() => {
    if (rewardPages.length > 0 && !rewardPages.at(-1)?.some(isUsable)) fetchNextPage();
  }, [rewardPages]);

  const isSearching = rewards.length === 0 && query.hasLoyaltyRewardNextPage;
  const hasPageFailed = isSearching && query.hasLoyaltyRewardNextPageFailed;
  return {
    ...query,
    rewards,
    /** Until there is something to show, or nothing to be found. */
    isLoading: query.isLoyaltyRewardLoading || (isSearching && !hasPageFailed),
    hasFailed: query.hasLoyaltyRewardFailed || hasPageFailed,
  };
}
