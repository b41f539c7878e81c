/*
 * Shows the daily check-in and books one check-in a day. Both requests get the streak from
 * `standingOf`, which only reads; the earning request alone moves the member's `days` and
 * `lastDay` on, then hands the day's gift to `win`.
 */
import { checkInGifts } from '../../../data/loyalty/games';
import { refuse, to, type Route } from '../../../http';
import type { Member } from '../books';
import { memberBy } from '../members';
import { base } from '../paths';
import { answer } from '../answers';
import { chosen } from './choice';
import { dayBefore, playedBy } from './state';
import { win } from './win';

const path = `${base}/gamify/daily-login`;
/**
 * Day 1 is 301. The list of gifts and `earnedReward` both use it, so the one can be found in the
 * other.
 */
const idOf = (day: number) => 300 + day;

/** Who misses a day, or had the last one, begins anew. */
const standingOf = (member: Member | undefined) => {
  if (!member) return { streaks: 0, earnedToday: false };
  const { days, lastDay } = playedBy(member);
  const earnedToday = lastDay === dayBefore(0);
  // With 3 days and the last one yesterday the streak is 3; with the last one two days ago it is
  // 0. A full cycle still shows on its own day and is 0 on the next. Days are UTC dates.
  const goesOn = earnedToday || (lastDay === dayBefore(1) && days < checkInGifts.length);
  return { streaks: goesOn ? days : 0, earnedToday };
};

export const checkInRoutes: Route[] = [
  to(`GET ${path}/program`, (call) => {
    const standing = standingOf(memberBy(call.url.searchParams.get('id'))?.member);
    return answer({
      ...standing,
      trackDays: checkInGifts.length,
      program: {
        template: chosen().template,
        rewardSettings: checkInGifts.map(({ event, title }, index) => ({
          id: idOf(index + 1),
          createdAt: '2025-01-06T08:00:00.000Z',
          title,
          type: event,
          rules: { forDayOfWeek: index + 1 },
        })),
      },
      ...(standing.earnedToday && {
        earnedReward: { rewardSetting: { id: idOf(standing.streaks) } },
      }),
    });
  }),
  to(`POST ${path}/earn`, (call) => {
    const member = memberBy(call.url.searchParams.get('id'))?.member;
    if (!member || member.type === 'excluded') return refuse(404, 'No such member');
    const { earnedToday, streaks } = standingOf(member);
    if (earnedToday) return refuse(200, 'You have checked in today already.');
    // `streaks` counts the days before this one, so it is also the index of today's gift: after 2
    // days, `days` becomes 3 and the third gift is given. A full cycle has become 0 by now, so the
    // index stays within the list.
    Object.assign(playedBy(member), { days: streaks + 1, lastDay: dayBefore(0) });
    return answer(win(member, checkInGifts[streaks]!, 'log_daily_app_login'));
  }),
];
