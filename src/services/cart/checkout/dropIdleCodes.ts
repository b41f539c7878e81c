import * as api from '../cartApi';
import { getCartData } from '../cartCache';
import { codesThatCount, isAmong } from '../cartContent';
import { cartMutationKeys } from '../cartQueryService';
import { knownCampaignCode } from '../changes/campaignCode';
import { codeWarningsOf, inTurn } from '../changes/cartTurn';
import type { Cart } from '../types';

/** Milliseconds that the checkout waits for Shopify's answer: the codes would only cost a look there. */
const PATIENCE = 3000;
/** Why a code does not count any more, whatever else is bought. */
const IS_OVER = /CURRENTLY_INACTIVE|NOT_FOUND|USAGE_LIMIT_REACHED/;

const idleIn = (cart: Cart) =>
  cart.discountCodes.map(({ code }) => code).filter((code) => !isAmong(codesThatCount(cart), code));

/**
 * Takes the code of a campaign that is over, or for other goods, off a cart that is about to be bought: the checkout
 * would say that it isn't valid, though nobody has entered it. One that waits for a certain customer or address may still
 * count there.
 */
export async function dropIdleCodes(cart?: Cart | null, isOfOthers = /NO_ENTITLED_LINE_ITEMS/) {
  if (!cart || idleIn(cart).length === 0) return cart;
  return inTurn(cartMutationKeys.cartDiscountCodeApply(), async (turn) => {
    const now = getCartData(cart.id) ?? cart; // a code may have been entered before this turn
    const held = now.discountCodes.map(({ code }) => code);
    const give = (request: string[]) =>
      turn.send({
        cartId: cart.id,
        request,
        patience: PATIENCE,
        send: (discountCodes) =>
          api.cartDiscountCodeApply({ cartId: cart.id, discountCodes }, { timeout: PATIENCE }),
      });
    if (!codeWarningsOf(cart.id)?.length) await give(held); // each change tells them
    // They don't tell which code they are about: where several don't count, all must have the same kind of reason.
    const reasons = codeWarningsOf(cart.id) ?? [];
    const areAll = (kind: RegExp) =>
      reasons.length > 0 && reasons.every(({ code }) => kind.test(code));
    const gone = areAll(IS_OVER) ? idleIn(now) : areAll(isOfOthers) ? [knownCampaignCode()] : [];
    const rest = held.filter((code) => !isAmong(gone, code));
    return rest.length < held.length ? ((await give(rest))?.cart ?? cart) : cart;
  });
}
