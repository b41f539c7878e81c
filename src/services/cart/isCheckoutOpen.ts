import { useSyncExternalStore } from 'react';
import { navigationRef, rootStack } from '@/routing/navigationRef';

/** While people pay for a cart, it must stay what it is. */
export const isCheckoutOpen = () =>
  Boolean(rootStack()?.routes.some(({ name }) => name === 'CheckoutScreen'));

const watch = (tell: () => void) => navigationRef.addListener('state', tell);

/** Settles when nobody is paying: at once, as a rule. */
export const untilCheckoutCloses = () =>
  new Promise<void>((resolve) => {
    if (!isCheckoutOpen()) return resolve();
    const stop = watch(() => {
      if (isCheckoutOpen()) return;
      stop();
      resolve();
    });
  });

export const useIsCheckoutOpen = () => useSyncExternalStore(watch, isCheckoutOpen, isCheckoutOpen);
