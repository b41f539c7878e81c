import type { AddPayload, CartLineInput, CartPayload } from './types';

const STOCK_WARNINGS = ['MERCHANDISE_NOT_ENOUGH_STOCK', 'MERCHANDISE_OUT_OF_STOCK'];

/**
 * Whether an add has worked is Shopify's to say: what the cart held before and holds now tells nothing
 * when another device changes it too.
 */
export function withOutcome(
  lines: CartLineInput[],
  payload: CartPayload | undefined,
): AddPayload | undefined {
  if (!payload) return undefined;
  const { cart, userErrors, warnings } = payload;
  const short = warnings?.filter(({ code }) => STOCK_WARNINGS.includes(code)) ?? [];
  const isShort = ({ merchandiseId }: CartLineInput) => {
    const own = cart?.lines.nodes.filter(
      ({ merchandise, quantity }) => merchandise.id === merchandiseId && quantity > 0,
    );
    // What was sold out may have got no line at all that the warning could name.
    return !own?.length || own.some(({ id }) => short.some(({ target }) => target === id));
  };
  const hasFailed =
    !cart || Boolean(userErrors?.length) || (short.length > 0 && lines.every(isShort));
  return { ...payload, isAdded: !hasFailed };
}
