import { recordOf, recordsOf } from '@/utils/records';
import type { LoyaltyStreakGameItem, LoyaltyStreakGameProgram } from './types';

/** How far a shopper has come with an order streak, and what for. Guests stand at its beginning. */
export function streakStanding(program: LoyaltyStreakGameProgram, isSignedIn: boolean) {
  const items = recordsOf<LoyaltyStreakGameItem>(program.items);
  const target = Number(program.streak?.targetOrderCount) || 0;
  const count = isSignedIn ? Number(program.streak?.orderCount) || 0 : 0;
  const last = items.at(-1);
  const next = items.find(({ forNThOrder }) => Number(forNThOrder) === count + 1);
  return {
    target,
    count,
    daysLeft: Number(program.streak?.daysLeft) || 0,
    isWinningStreak: count > 0 && count === target,
    progress: target > 0 ? Math.min(count / target, 1) : 0,
    nextPoints: Number(next?.metadata?.pointsPerOrder) || 0,
    prize: {
      event: last?.event,
      value: last?.reward?.rewardValue ?? 0,
      product: recordOf<{ title?: string; image?: string }>(
        recordsOf(last?.reward?.settings?.freeProducts)[0],
      ),
    },
  };
}
export type StreakStanding = ReturnType<typeof streakStanding>;
