import { personById } from '../../../accounts/people';
import { pointsOfNthOrder, progress, streakOrders } from '../../../data/loyalty/games';
import { kept } from '../../../state';
import type { Member } from '../books';

interface Played {
  /** Check-ins of this cycle. */
  days: number;
  /** "2026-05-01"; of the latest check-in. */
  lastDay: string;
  /** Spins left. */
  turns: number;
  /** Orders of the current streak. */
  orders: number;
}

const DAY = 86_400_000;
export const dayBefore = (days: number) =>
  new Date(Date.now() - days * DAY).toISOString().slice(0, 10);

/** How far a member has come in the games. A test may set what it likes. */
export const playedBy = ({ shopifyId }: Member) => {
  const all = kept('loyalty games played', () => new Map<number, Played>());
  let played = all.get(shopifyId);
  if (!played) {
    const email = personById(`gid://shopify/Customer/${shopifyId}`)?.email ?? '';
    const { days = 1, isDue, orders = 0, turns = 1 } = progress[email] ?? {};
    played = { days, lastDay: dayBefore(isDue ? 1 : 0), orders, turns };
    all.set(shopifyId, played);
  }
  return played;
};

/** Each order brings a spin, and until the streak is full its own points. */
export const countOrder = (member: Member) => {
  const played = playedBy(member);
  played.turns += 1;
  if (played.orders >= streakOrders) return 0;
  played.orders += 1;
  return pointsOfNthOrder(played.orders);
};
