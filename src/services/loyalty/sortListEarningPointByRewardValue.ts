import type { LoyaltyEarningRule } from './types';

const worth = ({ rewardValue }: LoyaltyEarningRule) => Number(rewardValue) || 0;

/** What earns most comes first. The list belongs to the query cache: a copy is sorted. */
export const sortListEarningPointByRewardValue = (rules: LoyaltyEarningRule[]) =>
  [...rules].sort((one, other) => worth(other) - worth(one));
