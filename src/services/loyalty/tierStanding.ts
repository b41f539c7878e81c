import type { LoyaltyTier, LoyaltyVipTier } from './types';

const numberOf = (value: unknown) => Number(value) || 0;

/** How far a member has come: in money or in points, as the shop counts. */
export function tierStanding({ current, next }: LoyaltyVipTier) {
  const reached = numberOf(current?.currentValue);
  const nearest: LoyaltyTier | undefined = next?.[0];
  const threshold = numberOf(nearest?.value);
  return {
    reached,
    /** A tier without a threshold is none to work towards. */
    next: threshold > 0 ? nearest : undefined,
    /** The loyalty app may promote a member only hours after the threshold. */
    remaining: Math.max(0, threshold - reached),
    /** From 0 to 1. */
    progress: threshold > 0 ? Math.min(1, Math.max(0, reached / threshold)) : 1,
  };
}
