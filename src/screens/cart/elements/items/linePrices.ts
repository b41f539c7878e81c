import type { CartLine } from '@/services/cart/types';

/** The price of one piece, before and after the line's discounts, and what these come to in percent. */
export function linePrices({ cost }: Pick<CartLine, 'cost'>) {
  const [subtotal, total, full] = [
    cost.subtotalAmount,
    cost.totalAmount,
    cost.amountPerQuantity,
  ].map((money) => Number(money?.amount) || 0) as [number, number, number];
  // Computers count 31.000000000000007 percent, which would be rounded up to 32.
  const percent = subtotal > 0 ? Number(((1 - total / subtotal) * 100).toFixed(6)) : 0;
  return { percent, full, shown: full * (1 - percent / 100) };
}
