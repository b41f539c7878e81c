import { useEffect } from 'react';
import { useAppStore } from '@/stores/appStore';
import { askOnce } from './askOnce';
import { removeLines, updateBuyer } from './cartChanges';
import { buyerIdentity } from './checkoutCart';
import type { CartLine } from './types';
import { useCartData } from './useCartData';

const isSoldOut = ({ merchandise, quantity }: CartLine) =>
  quantity === 0 || !merchandise.availableForSale;

/** Takes out of the shopper's cart what can't be bought any more, and keeps it in the app's country. */
export function useCartUpkeep() {
  const { cart, cartId } = useCartData();
  const countryCode = useAppStore((state) => state.countryCode);

  useEffect(() => {
    const ids = cart?.lines.nodes.filter(isSoldOut).map(({ id }) => id) ?? [];
    if (ids.length === 0) return;
    void askOnce(
      `remove ${ids}`,
      () => removeLines(cartId, ids),
      ({ lines }) => !lines.nodes.some(({ id }) => ids.includes(id)),
    );
  }, [cart, cartId]);

  const cartCountry = cart?.buyerIdentity.countryCode;
  useEffect(() => {
    if (!cartCountry || !countryCode || cartCountry === countryCode) return;
    void askOnce(
      `move ${cartId} to ${countryCode}`,
      () => updateBuyer({ cartId, buyerIdentity: buyerIdentity(countryCode) }),
      (now) => now.buyerIdentity.countryCode === countryCode,
    );
  }, [cartCountry, cartId, countryCode]);
}
