import { queryClient } from '@/services/clients/queryClient';
import { getCustomer } from '@/stores/appStore';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import * as api from './cartApi';
import { inTurn } from './cartChanges';
import { cartMutationKeys, cartQueryKeys, forgetCart } from './cartQueryService';
import { buyerIdentity } from './checkoutCart';
import { sendChange } from './sendChange';

/**
 * The cart was bought, and can't be bought again. After the shopper's own one the next thing begins a new
 * cart, here and on their other devices; what was bought past it leaves it alone.
 */
export function completeCart(cartId: string, isOwn: boolean) {
  queryClient.setQueryData(cartQueryKeys.getCart({ cartId }), null);
  if (!isOwn) return;
  forgetCart(cartId);
  if (!cartId || !getCustomer().id) return;
  const shopify_domain = shopifyDomainSelector(useShopPreviewStore.getState()) ?? '';
  void api.completeAdminCart({ shopify_domain }, { cart_id: cartId });
}

/**
 * Ties the cart to the shopper again after a checkout that they left: its page may have changed that. Says
 * nothing, since nobody asked for it: when Shopify no longer knows the cart, it was bought.
 */
export const renewBuyer = (cartId: string) =>
  inTurn(cartMutationKeys.cartBuyerIdentityUpdate(), () =>
    sendChange({
      cartId,
      request: { cartId, buyerIdentity: buyerIdentity() },
      send: api.cartBuyerIdentityUpdate,
    }),
  );
