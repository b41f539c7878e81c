import { translator } from '@/i18n/translator';
import { getQueryCache } from '@/services/clients/queryClient';
import type { Campaign } from '@/services/utils/types';
import { utilsQueryKeys } from '@/services/utils/utilsQueryService';
import { useCartStore } from '@/stores/cart';
import { toast } from '@/stores/toast';
import { addLines } from './addLines';
import { withOutcome } from './addOutcome';
import * as api from './cartApi';
import { inTurn, makeCart } from './cartChanges';
import { handleCartResponseError } from './cartMessages';
import { cartMutationKeys } from './cartQueryService';
import { isUnknownCart, sendChange } from './sendChange';
import type { Cart, CartLineInput } from './types';

/** Read when its turn has come: a cart that the add before this one made is there by then. */
async function addOrCreate(lines: CartLineInput[], ownCartId: string | undefined) {
  const cartId = ownCartId ?? useCartStore.getState().cartId;
  const payload = cartId ? await addLines({ cartId, lines }) : undefined;
  const mustCreate = !cartId || (!ownCartId && payload && isUnknownCart(payload));
  return mustCreate ? withOutcome(lines, await makeCart({ lines })) : payload;
}

/** The running campaign gives its discount to every cart; it takes the place of other codes. */
async function applyCampaignCode({ id: cartId, discountCodes }: Cart) {
  const [campaign] = getQueryCache<Campaign[]>(utilsQueryKeys.campaigns())?.data ?? [];
  const code = campaign?.discount_code;
  if (!code || discountCodes.some((held) => held.code === code)) return undefined;
  const request = { cartId, discountCodes: [String(code)] };
  const payload = await sendChange({ cartId, request, send: api.cartDiscountCodeApply });
  return payload?.cart ? payload : undefined;
}

/** Puts goods into the shopper's cart, or into the given one; the first goods make the cart. */
export const addToCart = (lines: CartLineInput[], ownCartId?: string) =>
  inTurn(cartMutationKeys.cartLinesAdd(), async () => {
    const payload = await addOrCreate(lines, ownCartId);
    handleCartResponseError(payload);
    if (!payload) return undefined;
    const { cart, userErrors = [], warnings = [] } = payload;
    if (!cart?.lines.nodes.some(({ quantity }) => quantity > 0)) return payload;
    if (userErrors.length === 0 && warnings.length === 0)
      toast.show({ message: translator.t('product:toast_item_added'), variant: 'success' });
    return { ...payload, ...(await applyCampaignCode(cart)) };
  });
