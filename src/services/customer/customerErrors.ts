import { translator } from '@/i18n/translator';
import {
  FailedRead,
  type Answer,
  type GraphQLBody,
  type GraphQLError,
} from '@/services/clients/answer';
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

const isLimit = ({ message, extensions }: GraphQLError) =>
  /limit exceeded/i.test(message) || recordOf(extensions)?.code === 'THROTTLED';

/**
 * Shopify refuses who tries too often by an error in the place of a payload. After any other error of that kind the
 * change may have counted all the same.
 */
export const limitErrorsOf = ({ data }: Answer<unknown>): CustomerError[] =>
  recordsOf<GraphQLError>(recordOf<GraphQLBody>(data)?.errors).some(isLimit)
    ? [{ message: translator.t('account:toast_create_customer_limit_exceeded') }]
    : [];

/** Whether the shop has said no, and why; its reasons are shown as toasts. */
export const isShopRefusal = (error: unknown) =>
  error instanceof FailedRead &&
  Object.values((error.answer.data as GraphQLBody<object> | undefined)?.data ?? {}).some(
    (payload) => errorsOf(recordOf(payload)).length > 0,
  );

/** Whether the shopper has read why they could not sign in. */
export const isToldWhy = (error: unknown) =>
  isShopRefusal(error) || (error instanceof FailedRead && limitErrorsOf(error.answer).length > 0);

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
