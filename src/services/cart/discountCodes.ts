import { translator } from '@/i18n/translator';
import { toast, type ToastVariant } from '@/stores/toast';
import * as api from './cartApi';
import { getCartData } from './cartCache';
import { inTurn } from './cartChanges';
import { handleCartResponseError, showNoAnswer } from './cartMessages';
import { cartMutationKeys, readCart } from './cartQueryService';
import { sendChange } from './sendChange';
import type { CartDiscountCode } from './types';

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

/** The codes to send, which are all that the cart shall have, and whether the answer is a success. */
function plan({ action, payload }: DiscountRequest, held: CartDiscountCode[]) {
  const { inputDiscountCode = '', inputDiscountCodes = [] } = payload;
  const isSingle = action === 'apply' || action === 'remove';
  const typed = isSingle ? [inputDiscountCode.trim()] : inputDiscountCodes;
  const codes = held.map(({ code }) => code);
  if (action === 'remove' || action === 'remove_multiple') {
    return {
      codes: codes.filter((code) => !isAmong(typed, code)),
      isDone: (now: CartDiscountCode[]) => !now.some(({ code }) => isAmong(typed, code)),
    };
  }
  return {
    codes: unique(action === 'apply_override' ? typed : [...codes, ...typed]),
    isDone: (now: CartDiscountCode[]) =>
      now.some(({ applicable, code }) => applicable && (!isSingle || isAmong(typed, code))),
  };
}

interface DiscountOutcome {
  status: boolean;
  /** The shop could not be reached: it said neither yes nor no. */
  isUnanswered?: true;
}

/** Changes the codes of a cart and tells the shopper the outcome. */
export const applyDiscountCode = (cartId: string, request: DiscountRequest) =>
  inTurn(cartMutationKeys.cartDiscountCodeApply(), async (): Promise<DiscountOutcome> => {
    const { action, payload: input, options } = request;
    const show = (message: string, variant?: ToastVariant) => {
      if (!options?.isSilent) toast.show({ message: translator.t(message), variant });
    };
    const fail = (message?: string, variant?: ToastVariant) => {
      if (message) show(message, variant);
      return { status: false };
    };
    const failWithoutAnswer = () => {
      if (!options?.isSilent) showNoAnswer();
      return { status: false, isUnanswered: true } as const;
    };

    const cart =
      getCartData(cartId) ?? (cartId ? await readCart(cartId).catch(() => undefined) : null);
    if (cart === undefined) return failWithoutAnswer();
    if (!cart?.totalQuantity) return fail('No items in cart', 'toast');
    const isApplied = cart.discountCodes.some(
      ({ applicable, code }) => applicable && isAmong([input.inputDiscountCode ?? ''], code),
    );
    if (action === 'apply' && isApplied) return fail('cart_checkout:inline_code_used', 'warning');

    const { codes: discountCodes, isDone } = plan(request, cart.discountCodes);
    const change = { cartId, discountCodes };
    const payload = await sendChange({ cartId, request: change, send: api.cartDiscountCodeApply });
    if (!payload) return failWithoutAnswer();
    const isRemoval = action === 'remove' || action === 'remove_multiple';
    if (payload.cart && isDone(payload.cart.discountCodes)) {
      if (isRemoval) show('Discount code removed', 'toast');
      else show('cart_checkout:toast_code_applied', 'success');
      return { status: true };
    }
    const isTold = !options?.isSilent && handleCartResponseError(payload);
    return isRemoval || isTold ? fail() : fail('cart_checkout:inline_wrong_code', 'danger');
  });
