import type { LoyaltyDailyLoginData, LoyaltyDailyReward } from '@/services/loyalty/types';
import { recordsOf } from '@/utils/records';

export interface CheckInDay {
  id: string;
  /** Its number within the cycle, from 1. */
  day: number;
  title: string;
  type?: string;
  isDone: boolean;
  /** The next check-in brings it. */
  isNext: boolean;
  /** Ends the cycle. */
  isLast: boolean;
}

/** The days of a check-in programme as a shopper finds them. */
export function daysOf({ program, streaks, trackDays }: LoyaltyDailyLoginData): CheckInDay[] {
  const streak = Number(streaks) || 0;
  return recordsOf<LoyaltyDailyReward>(program?.rewardSettings).map((entry, index) => {
    const day = Number(entry.rules?.forDayOfWeek) || 0;
    return {
      id: `${entry.id}-${index}`,
      day,
      title: entry.title ?? '',
      type: entry.type,
      isDone: day <= streak,
      isNext: day === streak + 1,
      isLast: index === Number(trackDays) - 1,
    };
  });
}
