import { keyValueStorage } from '@/platform/keyValueStorage';

test('a payment that was under way before the app was updated is still known', async () => {
  const begun = { cartId: 'gid://shopify/Cart/1', lines: [], places: [], seenAt: Date.now() };
  keyValueStorage.set('begunCheckout', JSON.stringify({ state: { begun }, version: 0 }));
  const { forgetPayments, paymentsUnderWay } = await import('./payments');
  expect(paymentsUnderWay()).toEqual([begun]);
  forgetPayments();
  expect(keyValueStorage.get('begunCheckout')).not.toContain(begun.cartId);
});
