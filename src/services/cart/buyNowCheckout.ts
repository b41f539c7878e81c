import type { Cart } from './types';

const amountOf = (money?: { amount: string } | null) => Number(money?.amount) || 0;

/** What the checkout of a cart that holds only what is bought at once opens with. */
export const buyNowCheckout = ({ id, checkoutUrl, cost }: Cart) => ({
  cartId: id,
  checkoutUrl,
  clickBuyFrom: 'buyNow' as const,
  checkoutNowCart: { total: amountOf(cost.totalAmount), tax: amountOf(cost.totalTaxAmount) },
});
