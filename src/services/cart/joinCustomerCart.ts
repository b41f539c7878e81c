import { read } from '@/services/clients/answer';
import { platformName } from '@/services/clients/mobileApiClient';
import { queryClient } from '@/services/clients/queryClient';
import { runMutation } from '@/services/clients/runMutation';
import { getCustomer } from '@/stores/appStore';
import { useCartStore } from '@/stores/cart';
import { addShopifyPrefix, cleanShopifyPrefix } from '@/utils/shopifyId';
import { addLines } from './addLines';
import * as api from './cartApi';
import { getCartData } from './cartCache';
import { inTurn, makeCart } from './cartChanges';
import { handleCartResponseError } from './cartMessages';
import { cartMutationKeys, cartQueryKeys, readCart } from './cartQueryService';
import { cartToken } from './cartToken';
import type { Cart, CartLineInput } from './types';

const readAdminCart = (params: api.AdminCartParams) => read(api.getAdminCart(params));

/** The lines of a cart, to be put into another one. */
const linesOf = (cart: Cart | null | undefined): CartLineInput[] =>
  (cart?.lines.nodes ?? [])
    .filter(({ quantity }) => quantity > 0)
    .map(({ attributes, merchandise, quantity }) => ({
      merchandiseId: merchandise.id,
      quantity,
      attributes: attributes.map(({ key, value }) => ({ key, value })),
    }));

/** Without a cart on the server: the one of this device, if there is anything to go into one. */
async function offerCart(own: Cart | null, hadOne: boolean) {
  const { anonymousCartLines: lines, setAnonymousCartLines } = useCartStore.getState();
  if (lines.length === 0 && linesOf(own).length > 0) return own;
  if (lines.length === 0 && !hadOne) return null;
  const payload = await makeCart({ lines });
  handleCartResponseError(payload);
  if (payload?.cart) setAnonymousCartLines([]);
  return payload?.cart;
}

/** Goes on with the server's cart, and brings along what is only here. */
async function takeCart(serverId: string, own: Cart | null, isSameCustomer: () => boolean) {
  const { anonymousCartLines, cartId, customerCartId, setCartStore } = useCartStore.getState();
  const isOther = cartToken(cartId) !== cartToken(serverId);
  // Two devices may each begin a cart; the other one was the first to report its own.
  const isNew = cartToken(cartId) !== cartToken(customerCartId);
  const lines = anonymousCartLines.length === 0 && isNew ? linesOf(own) : anonymousCartLines;
  if (isOther && lines.length > 0) {
    const payload = await addLines({ cartId: serverId, lines });
    handleCartResponseError(payload);
    if (!payload?.cart) return; // both carts stay as they are for the next try
  }
  if (isSameCustomer())
    setCartStore({ anonymousCartLines: [], ...(isOther && { cartId: serverId }) });
}

async function join(params: api.AdminCartParams) {
  const isSameCustomer = () => cleanShopifyPrefix(getCustomer().id) === params.user_id;
  const serverId = addShopifyPrefix((await readAdminCart(params)).data.data?.cart_id, {
    type: 'cart',
  });
  const server = serverId ? await readCart(serverId) : null;
  const cart = await inTurn(cartMutationKeys.createCart(), async () => {
    if (!isSameCustomer()) return null;
    const { cartId } = useCartStore.getState();
    const own = cartId ? (getCartData(cartId) ?? (await readCart(cartId))) : null;
    if (!server) return offerCart(own, serverId !== '');
    await takeCart(serverId, own, isSameCustomer);
    return server;
  });
  if (!cart || !isSameCustomer()) return;

  const cart_id = cleanShopifyPrefix(cart.id);
  const revenue = Number(cart.cost.subtotalAmount.amount);
  const { user_id } = params;
  if (cart !== server)
    await read(api.syncAdminCart({ cart_id, user_id, revenue, type: platformName }));
  queryClient.setQueryData<Awaited<ReturnType<typeof readAdminCart>>>(
    cartQueryKeys.getAdminCart(params),
    (answer) => answer && { ...answer, data: { ...answer.data, data: { cart_id } } },
  );
}

/**
 * The server keeps one cart for each customer, which follows them from device to device. What a guest
 * has collected goes into it; a customer without one has the cart of this device reported.
 */
export const joinCustomerCart = (params: api.AdminCartParams) =>
  runMutation(
    { mutationKey: ['customer_cart'], scope: { id: 'customer_cart' }, mutationFn: join },
    params,
  );
