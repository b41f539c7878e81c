import * as api from './cartApi';
import { cartMutationKeys } from './cartQueryService';
import { inTurn } from './cartTurn';
import { buyerIdentity } from './checkoutCart';

/**
 * Ties the cart to the shopper again after a checkout that they left: its page may have changed that. Says
 * nothing, since nobody asked for it: when Shopify no longer knows the cart, it was bought.
 */
export const renewBuyer = (cartId: string) =>
  inTurn(cartMutationKeys.cartBuyerIdentityUpdate(), (turn) =>
    turn.send({
      cartId,
      request: { cartId, buyerIdentity: buyerIdentity() },
      send: api.cartBuyerIdentityUpdate,
    }),
  );
