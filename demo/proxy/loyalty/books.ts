import type { Text } from '../../graphql/context';
import { kept } from '../../state';
import type { Gift } from '../../data/loyalty/gifts';

/** A change of a member's points. The balance is their sum: nothing else holds it. */
export interface Entry {
  action: 'earn' | 'redeem' | 'refund' | 'deduct' | 'change';
  event: string;
  title?: Text;
  /** Below 0 for points that are gone. */
  amount: number;
  createdAt: string;
  translation?: { title?: string; notes?: string };
  data?: Record<string, unknown>;
  /** Dollars that count towards the next tier. */
  spent?: number;
}

export interface Reward {
  id: number;
  code: string;
  gift: Gift;
  /** Of a gift bought in steps, what all of them give. */
  value?: number;
  isStepwise?: boolean;
  createdAt: string;
  expiredAt?: string;
}

export interface Member {
  /** The loyalty app's own number; the shop has another one for the same customer. */
  id: number;
  shopifyId: number;
  type: 'member' | 'excluded';
  referralCode: string;
  birthday?: string;
  /** Who sent them here. */
  referredBy?: number;
  /** Oldest first. */
  entries: Entry[];
  rewards: Reward[];
  /** What gives its points only once, and has done so. */
  done: Set<string>;
  /** Numbers of the orders that the books know. */
  orders: Set<number>;
  /** The highest tier so far, and since when. */
  tier: number;
  tierSince: string;
}

export const members = () => kept('loyalty members', () => new Map<number, Member>());

export const book = (member: Member, entry: Omit<Entry, 'createdAt'>, at = new Date()) =>
  void member.entries.push({ ...entry, createdAt: at.toISOString() });

const sum = (numbers: number[]) => numbers.reduce((total, each) => total + each, 0);
export const pointsOf = ({ entries }: Member) => sum(entries.map(({ amount }) => amount));
export const spentBy = ({ entries }: Member) => sum(entries.map(({ spent = 0 }) => spent));
