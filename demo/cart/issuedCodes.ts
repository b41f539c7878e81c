import { discounts, type Discount } from '../data/discounts';
import { kept } from '../state';

/** A code made for one customer, good for one order. */
interface IssuedCode extends Discount {
  code: string;
  /** Milliseconds since the epoch. */
  endsAt?: number;
}

const issued = () => kept('issued codes', () => new Map<string, IssuedCode>());

export const issueCode = (discount: IssuedCode) => void issued().set(discount.code, discount);
export const isSpent = (code: string) => issued().get(code)?.ended ?? false;

/** What a typed code gives; nothing once it has ended. */
export const discountBy = (typed: string) => {
  const code = typed.trim().toUpperCase();
  const found = issued().get(code) ?? discounts.find((each) => each.code === code);
  const { endsAt = Infinity } = issued().get(code) ?? {};
  return found?.ended || endsAt < Date.now() ? undefined : found;
};

/** An order was paid with these: those that were made for one order are spent. */
export const spendCodes = (codes: string[]) => {
  for (const typed of codes) {
    const code = issued().get(typed.trim().toUpperCase());
    if (code) code.ended = true;
  }
};
