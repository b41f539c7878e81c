import { translator } from '@/i18n/translator';
import { FailedRead, type GraphQLBody } from '@/services/clients/answer';
import { toast } from '@/stores/toast';
import { recordOf, recordsOf } from '@/utils/records';
import type { CustomerError } from './customerApi';

interface Refusal {
  customerUserErrors?: CustomerError[] | null;
  userErrors?: CustomerError[] | null;
}

/** Why a change was refused, whichever API has answered. */
export const errorsOf = (payload: Refusal | null | undefined) =>
  recordsOf<CustomerError & object>(payload?.customerUserErrors ?? payload?.userErrors);

/** Whether the shop has said no, and why; its reasons are shown as toasts. */
export const isShopRefusal = (error: unknown) =>
  error instanceof FailedRead &&
  Object.values((error.answer.data as GraphQLBody<object> | undefined)?.data ?? {}).some(
    (payload) => errorsOf(recordOf(payload)).length > 0,
  );

/**
 * Tells the shopper, unless they have read it already. `unknownText` is for an account that Shopify does not know, or
 * does not want to speak of.
 */
export function showCustomerErrors(errors: CustomerError[], unknownText = 'account:toast_invalid') {
  for (const { code, message } of errors) {
    const isUnknown = code === 'UNIDENTIFIED_CUSTOMER';
    const text = isUnknown ? translator.t(unknownText) : message;
    if (text) toast.show({ variant: 'danger', message: text });
  }
}
