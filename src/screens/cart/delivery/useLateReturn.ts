import { useRef } from 'react';
import { goBack } from '@/routing/navigate';
import { markPlace } from '@/routing/markPlace';
import { readCart } from '@/services/cart/cartQueryService';
import { pause } from '@/utils/pause';
import { useWhileActive } from '@/utils/useWhileActive';

/** Milliseconds. Nobody confirms a payment in their bank's app for so long. */
const LONG = 1_800_000;
/** Milliseconds. Later they may have pressed "Pay", and nothing must take the page from them. */
const SOON = 2000;

/**
 * Who comes back to a checkout much later may pay for a time that has passed. They are led back to the cart then, to
 * choose again. The answer notes that the cart's checkout has just opened.
 */
export function useLateReturn(cartId: string, isGone: () => Promise<boolean>, tell: () => void) {
  const isThere = useRef<() => boolean>(() => false);
  const leftAt = useRef(Number.POSITIVE_INFINITY);
  /** Who paid before they turned to something else has no cart any more. */
  const mustChoose = async () => (await isGone()) && (await readCart(cartId)) !== null;
  const lookAgain = async () => {
    if (!isThere.current()) return;
    const isLate = await Promise.race([mustChoose().catch(() => false), pause(SOON)]);
    if (!isLate || !isThere.current()) return;
    tell();
    goBack();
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
