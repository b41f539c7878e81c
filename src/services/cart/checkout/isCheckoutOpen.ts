import { useSyncExternalStore } from 'react';
import { navigationRef, rootStack } from '@/routing/navigationRef';

/** While people pay for a cart, it must stay what it is. */
export const isCheckoutOpen = () =>
  Boolean(rootStack()?.routes.some(({ name }) => name === 'CheckoutScreen'));

const watch = (tell: () => void) => navigationRef.addListener('state', tell);

const until = (isTrue: () => boolean) =>
  new Promise<void>((resolve) => {
    if (isTrue()) return resolve();
    const stop = watch(() => {
      if (!isTrue()) return;
      stop();
      resolve();
    });
  });

/** Settles when nobody is paying: at once, as a rule. */
export const untilCheckoutCloses = () => until(() => !isCheckoutOpen());

/** Settles when no checkout is in front. Below a screen that a message has opened, one may stay open for long. */
export const untilCheckoutIsLeft = () =>
  until(() => rootStack()?.routes.at(-1)?.name !== 'CheckoutScreen');

export const useIsCheckoutOpen = () => useSyncExternalStore(watch, isCheckoutOpen, isCheckoutOpen);
