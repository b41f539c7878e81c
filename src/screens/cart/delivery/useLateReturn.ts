import { useRef } from 'react';
import { goBack } from '@/routing/navigate';
import { markPlace } from '@/routing/markPlace';
import { wasBought } from '@/services/cart/checkout/payments';
import { useWhileActive } from '@/utils/useWhileActive';

/** Milliseconds. Nobody confirms a payment in their bank's app for so long. */
const LONG = 1_800_000;

/**
 * Who comes back to a checkout much later may pay for a time that has passed. They are led back to the cart then, to
 * choose again. The answer notes that the cart's checkout has just opened.
 */
export function useLateReturn(cartId: string, isStillOffered: () => Promise<boolean>) {
  const isThere = useRef<() => boolean>(() => false);
  const leftAt = useRef(Number.POSITIVE_INFINITY);
  const isPaying = () => isThere.current() && !wasBought(cartId);
  const lookAgain = async () => {
    if (isPaying() && !(await isStillOffered()) && isPaying()) goBack();
  };
  useWhileActive(() => {
    if (Date.now() - leftAt.current >= LONG) void lookAgain();
    return () => {
      leftAt.current = Date.now();
    };
  });
  return () => {
    isThere.current = markPlace();
  };
}
