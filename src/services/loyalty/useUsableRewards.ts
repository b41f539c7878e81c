import { useMemo } from 'react';
import { dayjs } from '@/i18n/dates';
import { useAppStore } from '@/stores/appStore';
import { usePaging } from '@/utils/usePaging';
import type { LoyaltyReward } from './types';
import { useLoyaltyReward } from './useLoyaltyReward';

/** Its last day counts: the server knows the hour. */
const isUsable = ({ isUsed, metadata }: LoyaltyReward) =>
  !isUsed && !(metadata?.expiredAt && dayjs(metadata.expiredAt).isBefore(dayjs(), 'day'));

export const keyOfReward = ({ id, code }: LoyaltyReward) => `${id}-${code}`;

const asItComes = (page: LoyaltyReward[]) => page;

/** The customer's reward codes that are still good. A page without any brings the next one along. */
export function useUsableRewards(arrange = asItComes) {
  const isSignedIn = useAppStore(({ customer }) => Boolean(customer.id));
  const query = useLoyaltyReward();
  const { rewardPages } = query;
  const rewards = useMemo(() => {
    const usable = rewardPages.flatMap((page) => arrange(page.filter(isUsable)));
    // one that moved on to the next page meanwhile shows once
    return [...new Map(usable.map((reward) => [keyOfReward(reward), reward])).values()];
  }, [rewardPages, arrange]);

  const paging = usePaging(query.pages, rewards.length);
  const isEmpty = rewards.length === 0;
  return {
    ...query,
    rewards,
    paging,
    /** Until there is something to show, or nothing to be found. */
    isLoading: query.isLoyaltyRewardLoading || (isEmpty && paging.isComing),
    /** The codes are not known: there may well be some, though not of a guest. */
    hasFailed: isSignedIn && isEmpty && paging.retry !== undefined,
  };
}
