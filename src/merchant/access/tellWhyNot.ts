import { isWithoutAnswer } from '@/services/clients/mobileApiClient';
import { ShopNotOpened } from '@/services/shop/openShop';
import { toastErrorAPI } from '@/stores/toastErrorAPI';
import { AdminNotOpened } from '../services/enterShop';

/** Whether whoever opened a shop in vain has been told the reason: by a notice, a question or a page of its own. */
export function isTold(error: unknown) {
  if (error instanceof AdminNotOpened) return true;
  if (!(error instanceof ShopNotOpened)) return false;
  const { reason, answer } = error;
  return reason === 'inactive' || reason === 'outdated app' || !answer || isWithoutAnswer(answer);
}

/** For a shop that did not open. */
export function tellWhyNot(error: unknown) {
  if (!isTold(error)) toastErrorAPI();
}
