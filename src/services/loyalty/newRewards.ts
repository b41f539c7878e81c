import { queryClient } from '@/services/clients/queryClient';
import { recordsOf } from '@/utils/records';
import { loyaltyApi } from './loyaltyApi';
import { loyaltyQueryService } from './loyaltyQueryService';
import type { LoyaltyPagedList, LoyaltyReward } from './types';

const optionsFor = (customerId: string) =>
  loyaltyQueryService.getLoyaltyRewardInfinite({ customerId });
const rewardsIn = (list?: LoyaltyPagedList<LoyaltyReward> | null) =>
  recordsOf<LoyaltyReward>(list?.items);

/** Has the customer's rewards at hand, for `knownCodes`. */
export const readRewards = (customerId: string) =>
  queryClient.prefetchInfiniteQuery({ ...optionsFor(customerId), staleTime: 0 });

/** The codes that the customer has; nothing as long as that is not known. */
export function knownCodes(customerId: string) {
  const { data, fetchStatus } = queryClient.getQueryState(optionsFor(customerId).queryKey) ?? {};
  if (!data || fetchStatus === 'fetching') return undefined;
  const rewards = data.pages.flatMap((page) => rewardsIn(page.data.data));
  return new Set(rewards.map(({ code }) => code));
}

/** What the customer has got besides. */
export async function newRewards(customerId: string, known: Set<unknown>) {
  const answer = await loyaltyApi.getLoyaltyReward({ customerId, page: 1, perPage: 10 });
  return rewardsIn(answer.data.data).filter(({ code }) => !known.has(code));
}
