import { translator } from '@/i18n/translator';
import { inOneTab } from '@/platform/inOneTab';
import { getQueryCache } from '@/services/clients/queryClient';
import type { Campaign } from '@/services/utils/types';
import { utilsQueryKeys } from '@/services/utils/utilsQueryService';
import { findCartId } from '@/stores/cart';
import { toast } from '@/stores/toast';
import { addLines } from './addLines';
import { withOutcome } from './addOutcome';
import * as api from './cartApi';
import { makeCart } from './cartChanges';
import { handleCartResponseError } from './cartMessages';
import { tellCodesGone } from './cartNews';
import { cartMutationKeys } from './cartQueryService';
import { inTurn, isUnknownCart, type Turn } from './cartTurn';
import { lostCodes, plainCode } from './discountCodes';
import type { AddPayload, Cart, CartLineInput } from './types';

/** Looks for the cart when its turn has come: one that the add before has made is there by then. */
async function addOrCreate(
  turn: Turn,
  lines: CartLineInput[],
  ownCartId?: string,
): Promise<AddPayload | undefined> {
  const cartId = ownCartId ?? findCartId();
  if (!cartId) {
    const payload = await inOneTab('cart', async () => !findCartId() && makeCart(turn, { lines }));
    return payload === false ? addOrCreate(turn, lines) : withOutcome(lines, payload);
  }
  const payload = await addLines(turn, { cartId, lines });
  const isOver = !ownCartId && payload && isUnknownCart(payload);
  return isOver ? addOrCreate(turn, lines) : payload;
}

/** The running campaign gives its discount to every cart; it takes the place of other codes. */
async function applyCampaignCode(turn: Turn, cart: Cart) {
  const { id: cartId, discountCodes } = cart;
  const [campaign] = getQueryCache<Campaign[]>(utilsQueryKeys.campaigns())?.data ?? [];
  const code = String(campaign?.discount_code ?? '');
  if (!code || discountCodes.some((held) => plainCode(held.code) === plainCode(code)))
    return undefined;
  const request = { cartId, discountCodes: [code] };
  const payload = await turn.send({ cartId, request, send: api.cartDiscountCodeApply });
  if (!payload?.cart) return undefined;
  tellCodesGone(lostCodes(cart, payload.cart));
  return payload;
}

/** Puts goods into the shopper's cart, or into the given one; the first goods make the cart. */
export const addToCart = (lines: CartLineInput[], ownCartId?: string) =>
  inTurn(cartMutationKeys.cartLinesAdd(), async (turn) => {
    const payload = await addOrCreate(turn, lines, ownCartId);
    handleCartResponseError(payload);
    if (!payload) return undefined;
    const { cart, userErrors = [], warnings = [] } = payload;
    if (!cart?.lines.nodes.some(({ quantity }) => quantity > 0)) return payload;
    if (userErrors.length === 0 && warnings.length === 0)
      toast.show({ message: translator.t('product:toast_item_added'), variant: 'success' });
    return { ...payload, ...(await applyCampaignCode(turn, cart)) };
  });
