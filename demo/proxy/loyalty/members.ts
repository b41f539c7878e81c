/*
 * Finds the loyalty member behind a customer and keeps the books in step with the shop. A first
 * request makes the member with `join`, and `recall` fills in a past from the demo's data: gifts,
 * earned points, orders, redemptions. Each later request adds only orders that are not in the
 * books yet. Excluded members are kept too, but with empty books.
 */
import { personById, type Person } from '../../accounts/people';
import { spendCodes } from '../../cart/issuedCodes';
import { checkInGifts, progress } from '../../data/loyalty/games';
import { welcomeGifts } from '../../data/loyalty/gifts';
import { redemptions } from '../../data/loyalty/redemptions';
import { earningRules } from '../../data/loyalty/rules';
import { memberships } from '../../data/loyalty/settings';
import { bareId } from '../../storefront/globalId';
import { book, members, type Member } from './books';
import { countOrder } from './games/state';
import { win } from './games/win';
import { give, giveCode } from './giving';
import { bookOrder } from './orders';

const numberOf = ({ id }: Person) => Number(id.split('/').at(-1));
const WEEK = 7 * 86_400_000;

/** Tells the books what the member did before the demo began. */
const recall = (member: Member, person: Person) => {
  const joined = new Date(person.createdAt);
  for (const gift of welcomeGifts)
    give(member, gift, { event: 'create_account_complete', title: gift.title }, joined);

  // whose progress is not told begins today, as everybody who joins
  if (!progress[person.email]) win(member, checkInGifts[0]!, 'log_daily_app_login');

  const { earned = [], redeemed = [] } = memberships[person.email] ?? {};
  for (const rule of earningRules) {
    const hasJoined = rule.event === 'create_account'; // the gifts above are for that
    // Joining counts as done for everybody, so it isn't offered again, though only those whose
    // data name it get the points of the rule.
    if (hasJoined || earned.includes(rule.event)) member.done.add(String(rule.id));
    if (!earned.includes(rule.event)) continue;
    book(member, { action: 'earn', amount: rule.rewardValue, ...rule.log }, joined);
  }
  // Past orders bring no streak points and no spins; the progress in the data stands for those.
  // Their numbers are noted, so `memberOf` does not book them again.
  for (const order of person.orders) bookOrder(member, order);
  redeemed.forEach((id, index) => {
    const option = redemptions.find((each) => each.id === id)!;
    // Spread over the last weeks, the oldest first: of three, the first is three weeks old, the
    // last one week.
    const at = new Date(Date.now() - (redeemed.length - index) * WEEK);
    const { event, spendingValue, steps, title } = option;
    const { code } = giveCode(member, option, { at, isStepwise: Boolean(steps) });
    // Only the oldest code goes to `spendCodes`; the others are left for the member to use.
    if (index === 0) spendCodes([code]);
    // Below 0, as the balance is the plain sum of all entries.
    book(member, { action: 'redeem', event, title, amount: -spendingValue }, at);
  });
};

const join = (person: Person): Member => {
  const shopifyId = numberOf(person);
  // The distance from the number that the shop's customers count from. A customer 2 above it
  // becomes member 7002, and without a code or a first name gets "FRIEND-2".
  const place = shopifyId - bareId('Customer', 0);
  const { birthday, referralCode, type = 'member' } = memberships[person.email] ?? {};
  const member: Member = {
    id: 7000 + place,
    shopifyId,
    type,
    birthday,
    referralCode: referralCode ?? `${person.firstName || 'FRIEND'}-${place}`.toUpperCase(),
    entries: [],
    rewards: [],
    done: new Set(),
    orders: new Set(),
    tier: 0,
    tierSince: person.createdAt,
  };
  members().set(shopifyId, member);
  // Excluded members skip their past here and their orders in `memberOf`, so their balance stays
  // 0.
  if (type === 'member') recall(member, person);
  return member;
};

/** The books of a customer, with all that they have ordered; opened when they are first asked for. */
export const memberOf = (person: Person) => {
  const member = members().get(numberOf(person)) ?? join(person);
  // `countOrder` raises the spins and the streak, so it must run once per order. The test before
  // it sees to that, as `bookOrder` notes the number.
  if (member.type === 'member')
    for (const order of person.orders)
      if (!member.orders.has(order.number)) bookOrder(member, order, countOrder(member));
  return member;
};

/** By the shop's number, as nearly every request names them. */
export const memberBy = (shopifyId: string | null) => {
  // An id that fits nobody gives undefined, and no books are opened for it.
  const person = personById(`gid://shopify/Customer/${shopifyId}`);
  return person && { person, member: memberOf(person) };
};

/**
 * Only members whose books have been opened, not all customers of the shop.
 */
const everyone = () => [...members().values()];
/** By the loyalty app's own number. */
export const memberByOwnId = (id: string | null) =>
  everyone().find((each) => String(each.id) === id);
