/*
 * Shows the streak of orders and gives the prize for a full one. The count itself is kept by
 * `playedBy` and raised by `countOrder` as orders enter the books; here it is only read, and set
 * back when the prize is taken. Which prize waits at the end is read from `chosen` at each
 * request.
 */
import {
  pointsOfNthOrder,
  streakDays,
  streakGifts,
  streakOrders,
} from '../../../data/loyalty/games';
import { refuse, to, type Call, type Route } from '../../../http';
import { productBy } from '../../../storefront/lookup';
import { cdnAddress } from '../../../storefront/pictures';
import type { Member } from '../books';
import { memberBy } from '../members';
import { base } from '../paths';
import { answer } from '../answers';
import { limitsOf } from '../records';
import { chosen } from './choice';
import { playedBy } from './state';
import { win } from './win';

const path = `${base}/gamify/order-streak`;

const items = (call: Call) =>
  Array.from({ length: streakOrders }, (_, index) => {
    const isLast = index === streakOrders - 1;
    // Only the last place has a gift. The places before it fall back to `bonus_point` and the
    // points of their order.
    const gift = isLast ? streakGifts[chosen().streak] : undefined;
    const picture = productBy({ handle: gift?.product })?.pictures[0];
    // Joined with "&", so `cdnAddress` has to return an address that already has a query.
    const image = picture && `${cdnAddress(picture.file, call)}&width=400`;
    return {
      forNThOrder: index + 1,
      event: gift?.event ?? 'bonus_point',
      metadata: { pointsPerOrder: pointsOfNthOrder(index + 1) },
      reward: {
        rewardValue: gift?.rewardValue ?? pointsOfNthOrder(index + 1),
        settings: gift && {
          freeProducts: limitsOf(gift).freeProducts?.map(({ title }) => ({ title, image })),
        },
      },
    };
  });

/**
 * `countOrder` stops at `streakOrders`, so further orders don't add to a full streak: it waits
 * until the prize is taken.
 */
const isFull = (member: Member) => playedBy(member).orders >= streakOrders;

export const streakRoutes: Route[] = [
  to(`GET ${path}/program`, (call) => {
    const member = memberBy(call.url.searchParams.get('id'))?.member;
    return answer({
      items: items(call),
      streak: {
        targetOrderCount: streakOrders,
        orderCount: member ? playedBy(member).orders : 0,
        daysLeft: member && isFull(member) ? 0 : streakDays,
      },
      pointsPerOrderConfig: { status: true, type: 'fixed_amount', amount: 1 },
    });
  }),
  to(`POST ${path}/earn`, (call) => {
    const member = memberBy(call.url.searchParams.get('id'))?.member;
    if (!member || member.type === 'excluded') return refuse(404, 'No such member');
    // A streak that is not full keeps its count, as nothing has been changed yet.
    if (!isFull(member)) return refuse(422, 'A few orders are still missing.');
    // Back to 0 before the prize is given: a second request is refused, and the next order counts
    // as the first of a new streak.
    playedBy(member).orders = 0;
    return answer(win(member, streakGifts[chosen().streak], 'log_order_streak'));
  }),
];
