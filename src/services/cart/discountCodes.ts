import { translator } from '@/i18n/translator';
import { toast, type ToastVariant } from '@/stores/toast';
import * as api from './cartApi';
import { getCartData } from './cartCache';
import { handleCartResponseError } from './cartMessages';
import { cartMutationKeys, readCart } from './cartQueryService';
import { inTurn, type Turn } from './cartTurn';
import type { Cart, CartDiscountCode } from './types';

export interface DiscountRequest {
  /** "apply_override" takes all other codes off the cart. */
  action: 'apply' | 'apply_multiple' | 'apply_override' | 'remove' | 'remove_multiple';
  payload: { inputDiscountCode?: string; inputDiscountCodes?: string[] };
  /** A silent action shows no toasts. */
  options?: { isSilent?: boolean };
}

/** Shopify does not mind capitals, nor what a keyboard leaves behind a word. */
const plain = (code: string) => code.trim().toLowerCase();
const isAmong = (codes: string[], code: string) =>
  codes.some((each) => plain(each) === plain(code));
const unique = (codes: string[]) =>
  codes.filter((code, at) => plain(code) && !isAmong(codes.slice(0, at), code));

const applicableIn = (codes: CartDiscountCode[]) =>
  codes.flatMap(({ applicable, code }) => (applicable ? code : []));
const titlesIn = ({ discountAllocations, lines }: Cart) =>
  [...discountAllocations, ...lines.nodes.flatMap((line) => line.discountAllocations)].flatMap(
    ({ title }) => title || [],
  );
const hasExactly = ({ discountCodes }: Cart, codes: string[]) =>
  discountCodes.length === codes.length && discountCodes.every(({ code }) => isAmong(codes, code));

/** The codes to send, which are all that the cart shall have, and whether the answer is a success. */
function plan({ action, payload }: DiscountRequest, cart: Cart) {
  const { inputDiscountCode = '', inputDiscountCodes = [] } = payload;
  const isSingle = action === 'apply' || action === 'remove';
  const typed = isSingle ? [inputDiscountCode.trim()] : inputDiscountCodes;
  const codes = cart.discountCodes.map(({ code }) => code);
  if (action === 'remove' || action === 'remove_multiple') {
    return {
      codes: codes.filter((code) => !isAmong(typed, code)),
      isDone: (now: CartDiscountCode[]) => !now.some(({ code }) => isAmong(typed, code)),
    };
  }
  // What the cart has already, be it a code or a discount that applies by itself, says nothing of the others.
  const had = [...applicableIn(cart.discountCodes), ...titlesIn(cart)];
  const added = typed.filter((code) => !isAmong(had, code));
  return {
    codes: unique(action === 'apply_override' ? typed : [...codes, ...typed]),
    isDone: (now: CartDiscountCode[]) =>
      added.length === 0 || applicableIn(now).some((code) => isAmong(added, code)),
  };
}

interface DiscountOutcome {
  status: boolean;
  /** The shop could not be reached: it said neither yes nor no. */
  isUnanswered?: true;
}

interface Told extends DiscountOutcome {
  text?: string;
  variant?: ToastVariant;
}
const APPLIED: Told = {
  status: true,
  text: 'cart_checkout:toast_code_applied',
  variant: 'success',
};
const REMOVED: Told = { status: true, text: 'Discount code removed', variant: 'toast' };
const EMPTY: Told = { status: false, text: 'No items in cart', variant: 'toast' };
const USED: Told = { status: false, text: 'cart_checkout:inline_code_used', variant: 'warning' };
const WRONG: Told = { status: false, text: 'cart_checkout:inline_wrong_code', variant: 'danger' };
const KEPT: Told = { status: false };
const UNANSWERED: Told = {
  status: false,
  isUnanswered: true,
  text: 'cart_checkout:toast_no_answer',
  variant: 'danger',
};

/** Codes of which nobody knows whether their cart has taken them. */
const inDoubt = new Set<string>();

async function changeCodes(turn: Turn, cartId: string, request: DiscountRequest) {
  const { action, payload: wish } = request;
  const cart =
    getCartData(cartId) ?? (cartId ? await readCart(cartId).catch(() => undefined) : null);
  if (cart === undefined) return { told: UNANSWERED };
  if (!cart?.totalQuantity) return { told: EMPTY };

  const code = plain(wish.inputDiscountCode ?? '');
  const isSecondTry = inDoubt.delete(cartId + code);
  if (action === 'apply' && isAmong(applicableIn(cart.discountCodes), code))
    return { told: isSecondTry ? APPLIED : USED };

  const { codes, isDone } = plan(request, cart);
  const answer = await turn.send({
    cartId,
    request: codes,
    send: (discountCodes) => api.cartDiscountCodeApply({ cartId, discountCodes }),
    // The answer may be lost after the cart has got its codes.
    remaining: (now) => (hasExactly(now, codes) ? undefined : codes),
  });
  if (!answer) {
    if (action === 'apply') inDoubt.add(cartId + code);
    return { told: UNANSWERED };
  }
  const isRemoval = codes.length === 0 || action.startsWith('remove');
  if (answer.cart && isDone(answer.cart.discountCodes))
    return { told: isRemoval ? REMOVED : APPLIED };
  return { told: isRemoval ? KEPT : WRONG, refusal: answer };
}

/** Changes the codes of a cart and tells the shopper the outcome. */
export const applyDiscountCode = (cartId: string, request: DiscountRequest) =>
  inTurn(cartMutationKeys.cartDiscountCodeApply(), async (turn): Promise<DiscountOutcome> => {
    const { told, refusal } = await changeCodes(turn, cartId, request);
    const { text, variant, ...outcome } = told;
    // Shopify's own words, where it has any, come before ours.
    if (!request.options?.isSilent && !handleCartResponseError(refusal) && text)
      toast.show({ message: translator.t(text), variant });
    return outcome;
  });
