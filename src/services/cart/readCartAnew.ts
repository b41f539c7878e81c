import type { QueryFunctionContext } from '@tanstack/react-query';
import { queryClient } from '@/services/clients/queryClient';
import { useUtilsStore } from '@/stores/utilsStore';
import { getCartData } from './cartCache';
import { updateCartAttributes } from './cartChanges';
import { tellNews } from './cartNews';
import { cartMutationKeys, cartQueryService, readCart } from './cartQueryService';
import { isCheckoutOpen } from './isCheckoutOpen';
import type { Cart } from './types';

const NOTIFICATION = 'notification_id';
/** Carts that Shopify would not change; asking again at every reading would never end. */
const refused = new Set<string>();

/** A push notification counts until the app is closed; an older one says nothing of this purchase. */
async function dropOldNotification({ id: cartId, attribute, attributes }: Cart) {
  const isOld = attribute?.key === NOTIFICATION && !useUtilsStore.getState().notificationId;
  if (!isOld || refused.has(cartId)) return;
  const others = attributes.filter(({ key }) => key !== NOTIFICATION);
  const payload = await updateCartAttributes({ cartId, attributes: others });
  if (payload && !payload.cart) refused.add(cartId);
}

/** The cart as Shopify has it now; what has changed without the shopper is told. */
export const cartToday = (cartId: string) => ({
  ...cartQueryService.getCart({ cartId }),
  queryFn: async ({ signal }: QueryFunctionContext) => {
    const cart = await readCart(cartId);
    if (cart && !signal.aborted) {
      // An answer that a change has overtaken may show what the shopper has just done.
      const isChanging = queryClient.isMutating({ mutationKey: cartMutationKeys.base() }) > 0;
      tellNews(cart, getCartData(cartId), isChanging);
      void dropOldNotification(cart);
    }
    return cart;
  },
  staleTime: 1000,
});

/** For who comes back to a cart. One that is being paid for is left alone. */
export async function readCartAnew(cartId = '') {
  if (cartId && !isCheckoutOpen()) await queryClient.fetchQuery(cartToday(cartId)).catch(() => {});
}
