import { queryClient } from '@/services/clients/queryClient';
import { getCartData } from './cartCache';
import { cartQueryKeys } from './cartQueryService';
import * as api from './cartApi';
import { filled, sendChange } from './sendChange';
import type { AddPayload, Cart, CartLineInput, CartPayload } from './types';

export interface AddInput {
  cartId: string;
  lines: CartLineInput[];
}
/**
 * Adds of which nobody knows how they ended. For a minute the same one again is another try at it,
 * not more of the same.
 */
const openAdds = new Map<string, { before?: Cart; since: number }>();
const MINUTE = 60_000;

const isFresh = (cartId: string) =>
  queryClient.getQueryState(cartQueryKeys.getCart({ cartId }))?.isInvalidated === false;

const piecesOf = (id: string, cart?: Cart | null) =>
  (cart?.lines.nodes ?? [])
    .filter(({ merchandise }) => merchandise.id === id)
    .reduce((sum, { quantity }) => sum + quantity, 0);

/** Tells with Shopify's word whether the cart holds more of the goods than before. */
export const withOutcome = (
  lines: CartLineInput[],
  payload: CartPayload | undefined,
  before?: Cart,
): AddPayload | undefined =>
  payload && {
    ...payload,
    isAdded: lines.some(
      ({ merchandiseId: id }) => piecesOf(id, payload.cart) > piecesOf(id, before),
    ),
  };

/** For work that has its turn already. */
export async function addLines({ cartId, lines }: AddInput) {
  const name = JSON.stringify([cartId, lines]);
  const open = openAdds.get(name);
  const isRetry = open !== undefined && Date.now() - open.since < MINUTE;
  // The shopper wants so many more than there were before, however often it has to be sent.
  let before = isRetry ? open.before : isFresh(cartId) ? getCartData(cartId) : undefined;
  const payload = await sendChange({
    cartId,
    isUnsure: isRetry || !before,
    request: lines,
    send: (rest) => api.cartLinesAdd({ cartId, lines: rest }),
    remaining: (now) => {
      const known = (before ??= now);
      const rest = lines.map(({ quantity, ...line }) => {
        const more = piecesOf(line.merchandiseId, now) - piecesOf(line.merchandiseId, known);
        return { ...line, quantity: Math.min(quantity, quantity - more) };
      });
      return filled(rest.filter(({ quantity }) => quantity > 0));
    },
  });
  if (payload) openAdds.delete(name);
  else openAdds.set(name, { before, since: Date.now() });
  return withOutcome(lines, payload, before);
}
