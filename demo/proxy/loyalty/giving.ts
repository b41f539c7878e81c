/*
 * Turns a gift into something a member has: points in the books, or a code among the rewards.
 * `give` chooses between the two, `giveCode` makes the code, and `discountOf` translates the gift
 * into terms for the cart. The cart learns of a code through `issueCode`, the member through
 * `rewards`, and both get the same code and the same end.
 */
import { randomUUID } from 'node:crypto';
import { issueCode } from '../../cart/issuedCodes';
import type { Discount } from '../../data/discounts';
import type { Gift } from '../../data/loyalty/gifts';
import { collectionBy, productBy } from '../../storefront/lookup';
import { book, type Entry, type Member, type Reward } from './books';

const DAY = 86_400_000;

/** What the cart takes off for a gift. */
const discountOf = (gift: Gift, value: number): Omit<Discount, 'code'> | undefined => {
  const { collection, event, minPurchase: from, product, title } = gift;
  const common = { title, from };
  if (event === 'free_shipping') return { ...common, off: 'shipping', percentage: 100 };
  if (event === 'free_product') {
    const free = productBy({ handle: product });
    // Keeps the discount to lines of the product itself; its amount is the price of the first
    // variant.
    const isFree: Discount['has'] = ({ handle }) => handle === product;
    return { ...common, off: 'lines', amount: free?.variants[0]?.price, has: isFree };
  }
  if (event === 'amount_discount' || event === 'store_credit')
    return { ...common, off: 'order', amount: value };
  if (event !== 'percentage_discount') return undefined; // the till's business
  if (!collection) return { ...common, off: 'order', percentage: value };
  // An unknown collection gives an empty shelf, so the code takes nothing off rather than
  // something off every line.
  const shelf = collectionBy({ handle: collection })?.products.map(({ handle }) => handle) ?? [];
  return {
    ...common,
    off: 'lines',
    percentage: value,
    has: ({ handle }) => shelf.includes(handle),
  };
};

/** Makes a code that the shop's cart accepts, and puts it among the member's rewards. */
export const giveCode = (
  member: Member,
  gift: Gift,
  { at = new Date(), isStepwise = false, value = gift.rewardValue ?? 0 } = {},
) => {
  const code = `LINDEN-${randomUUID().slice(0, 6).toUpperCase()}`;
  // Counted from `at`, which may lie in the past: 30 days from a date six weeks ago are over
  // already. Without `expiredIn` the code has no end.
  const endsAt = gift.expiredIn && at.getTime() + gift.expiredIn * DAY;
  const discount = discountOf(gift, value);
  // A gift that the cart can't take off is not issued there, but still becomes a reward with a
  // code.
  if (discount) issueCode({ ...discount, code, endsAt });
  // The third reward of member 7003 is 7003003. The number rests on the length of the list, so
  // taking rewards out would give one twice.
  const reward: Reward = {
    id: member.id * 1000 + member.rewards.length + 1,
    code,
    gift,
    value,
    isStepwise,
    createdAt: at.toISOString(),
    expiredAt: endsAt ? new Date(endsAt).toISOString() : undefined,
  };
  member.rewards.push(reward);
  return reward;
};

type Reason = Pick<Entry, 'event'> & Partial<Entry>;

/** Points go into the books, everything else becomes a code. */
export const give = (member: Member, gift: Gift, reason: Reason, at = new Date()) => {
  // For a code the reason is not used, and nothing is booked.
  if (gift.event !== 'bonus_point') return { reward: giveCode(member, gift, { at }) };
  const points = gift.rewardValue ?? 0;
  // `reason` comes last, so an action or amount in it wins over the ones here.
  book(member, { action: 'earn', amount: points, ...reason }, at);
  return { points };
};
