import { translator } from '@/i18n/translator';
import { toast } from '@/stores/toast';
import { recordsOf } from '@/utils/records';
import type { CustomerError } from './customerApi';

interface Refusal {
  customerUserErrors?: CustomerError[] | null;
  userErrors?: CustomerError[] | null;
}

/** Why a change was refused, whichever API has answered. */
export const errorsOf = (payload: Refusal | null | undefined) =>
  recordsOf<CustomerError & object>(payload?.customerUserErrors ?? payload?.userErrors);

/** Tells the shopper. `unknownText` is for an account that Shopify does not know, or does not want to speak of. */
export function showCustomerErrors(errors: CustomerError[], unknownText = 'account:toast_invalid') {
  for (const { code, message } of errors) {
    const isUnknown = code === 'UNIDENTIFIED_CUSTOMER';
    toast.show({ variant: 'danger', message: isUnknown ? translator.t(unknownText) : message });
  }
}
