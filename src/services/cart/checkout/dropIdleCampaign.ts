import * as api from '../cartApi';
import { getCartData } from '../cartCache';
import { codesThatCount, isAmong } from '../cartContent';
import { cartMutationKeys } from '../cartQueryService';
import { knownCampaignCode } from '../changes/campaignCode';
import { codeWarningsOf, inTurn } from '../changes/cartTurn';
import type { Cart } from '../types';

/**
 * Takes a campaign's code for other goods off a cart that is about to be bought: the checkout would say that it isn't
 * valid, though nobody has entered it. One that waits for a certain customer or address may still count there.
 */
export async function dropIdleCampaign(cart?: Cart | null, reason = /NO_ENTITLED_LINE_ITEMS/) {
  const code = knownCampaignCode();
  const codesIn = ({ discountCodes }: Cart) => discountCodes.map((each) => each.code);
  if (!cart || !isAmong(codesIn(cart), code) || isAmong(codesThatCount(cart), code)) return cart;
  return inTurn(cartMutationKeys.cartDiscountCodeApply(), async (turn) => {
    const held = codesIn(getCartData(cart.id) ?? cart); // one may have been entered before this turn
    const give = (request: string[]) =>
      turn.send({
        cartId: cart.id,
        request,
        send: (discountCodes) => api.cartDiscountCodeApply({ cartId: cart.id, discountCodes }),
      });
    if (!codeWarningsOf(cart.id)?.length) await give(held); // each change tells them
    const warnings = codeWarningsOf(cart.id) ?? [];
    // They don't tell which code they are about: where others don't count either, all must have this reason.
    if (warnings.length === 0 || !warnings.every((why) => reason.test(why.code))) return cart;
    return (await give(held.filter((each) => !isAmong([code], each))))?.cart ?? cart;
  });
}
