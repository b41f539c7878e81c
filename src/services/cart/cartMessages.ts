import { translator } from '@/i18n/translator';
import { toast } from '@/stores/toast';
import type { CartPayload } from './types';

/** Shows what Shopify has to say about a change, warnings first; tells whether there was anything. */
export function handleCartResponseError(payload?: CartPayload | null) {
  const { warnings = [], userErrors = [] } = payload ?? {};
  const variant = warnings.length > 0 ? 'warning' : 'danger';
  const messages = (warnings.length > 0 ? warnings : userErrors).filter(({ message }) => message);
  for (const { message } of messages) toast.show({ message, variant });
  return messages.length > 0;
}

export const showNoAnswer = () =>
  toast.show({ message: translator.t('cart_checkout:toast_no_answer'), variant: 'danger' });
