import { useEffect } from 'react';
import { handleDeepLink } from '@/routing/deepLinks';
import { launchLinks } from '@/platform/launchLinks';
import { returnToCheckout } from '@/screens/cart/checkout/useReturns';
import { useLoyaltyStore } from '@/stores/loyalty';

/** Milliseconds that the first screen gets before another one opens over it. */
const DELAY = 500;

const follow = (link?: string | null) =>
  returnToCheckout(link) ||
  handleDeepLink({ link, setReferral: useLoyaltyStore.getState().setReferral });

/** Opens the addresses that the app is opened with. */
export function NavigationSubscription() {
  useEffect(() => {
    let isOver = false;
    const timer = setTimeout(async () => {
      const link = await launchLinks.first();
      if (!isOver) follow(link);
    }, DELAY);
    const unwatch = launchLinks.watch(follow);
    return () => {
      isOver = true;
      clearTimeout(timer);
      unwatch();
    };
  }, []);
  return null;
}
