import * as api from '../cartApi';
import { codesThatCount, isAmong } from '../cartContent';
import { cartMutationKeys } from '../cartQueryService';
import { knownCampaignCode } from '../changes/campaignCode';
import { inTurn } from '../changes/cartTurn';
import type { CartPayload } from '../types';

/**
 * Takes a campaign's code for other goods off a cart that is about to be bought: the checkout would say that it isn't
 * valid, though nobody has entered it. One that waits for a certain customer or address may still count there.
 */
export async function dropIdleCampaign(
  { cart, codeWarnings }: CartPayload,
  reason = /NO_ENTITLED_LINE_ITEMS/,
) {
  const code = knownCampaignCode();
  const held = cart?.discountCodes.map((each) => each.code) ?? [];
  if (!cart || !isAmong(held, code) || isAmong(codesThatCount(cart), code)) return cart;
  return inTurn(cartMutationKeys.cartDiscountCodeApply(), async (turn) => {
    const give = (request: string[]) =>
      turn.send({
        cartId: cart.id,
        request,
        send: (discountCodes) => api.cartDiscountCodeApply({ cartId: cart.id, discountCodes }),
      });
    const warnings = codeWarnings ?? (await give(held))?.codeWarnings; // each change tells them
    if (!warnings?.some((why) => reason.test(why.code))) return cart;
    return (await give(held.filter((each) => !isAmong([code], each))))?.cart ?? cart;
  });
}
