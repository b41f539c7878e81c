import { paidFor, type Order } from '../../accounts/orders';
import { rewardForReferring, tiers } from '../../data/loyalty/gifts';
import { pointsPerDollar } from '../../data/loyalty/settings';
import { inDollars } from '../../graphql/money';
import { book, members, spentBy, type Member } from './books';
import { give } from './giving';

/** The place of the member's tier among all. */
export const tierOf = (member: Member) =>
  tiers.findLastIndex(({ value }) => spentBy(member) >= value);

/** What an order of so many dollars brings, and how much of it the customer's tier adds. */
export const pointsFor = (dollars: number, tier = 0) => {
  const plain = Math.floor(dollars * pointsPerDollar);
  const bonus = Math.floor((plain * tiers[tier]!.bonus) / 100);
  return { points: plain + bonus, bonus };
};

/** Presents of the tiers that the member has reached for the first time. */
const climb = (member: Member, at: Date) => {
  while (member.tier < tierOf(member)) {
    member.tier += 1;
    member.tierSince = at.toISOString();
    const { rewards, title } = tiers[member.tier]!;
    const data = { tierName: title };
    book(member, { action: 'change', event: 'change_vip_tier', amount: 0, data }, at);
    for (const gift of rewards) {
      const translation = { title: 'log_achieve_new_tier' };
      give(member, gift, { event: 'bonus_point', title: gift.title, translation, data }, at);
    }
  }
};

/** An order that came back takes its points along. */
const refund = (member: Member, order: Order, dollars: number, tier: number) => {
  const { bonus, points } = pointsFor(dollars, tier);
  const data = { orderNumber: order.number, ...(bonus > 0 && { vipReductionPoints: bonus }) };
  const entry = { action: 'deduct', event: 'refund_order' } as const;
  book(member, { ...entry, amount: -points, spent: -dollars, data }, new Date(order.placedAt));
};

/** Takes an order into the books, with the points that a streak of orders adds. */
export const bookOrder = (member: Member, order: Order, streakPoints = 0) => {
  member.orders.add(order.number);
  const at = new Date(order.placedAt);
  const { paid, refunded } = paidFor(order);
  const dollars = inDollars(order.country, paid);
  const tier = tierOf(member);
  const { bonus, points } = pointsFor(dollars, tier);
  const data = {
    orderNumber: order.number,
    ...(bonus > 0 && { vipBonusPoints: bonus }),
    ...(streakPoints > 0 && { orderStreakBonusPoints: streakPoints }),
  };
  const entry = { action: 'earn', event: 'complete_order_paid' } as const;
  book(member, { ...entry, amount: points + streakPoints, spent: dollars, data }, at);
  if (refunded) refund(member, order, inDollars(order.country, refunded), tier);
  climb(member, at);

  const friend = members().get(member.referredBy ?? 0);
  if (friend && !refunded && !member.done.has('referred order')) {
    member.done.add('referred order');
    give(friend, rewardForReferring, { event: 'referring' }, at);
  }
};
