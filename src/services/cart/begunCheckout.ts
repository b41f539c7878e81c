import { rootStack } from '@/routing/navigationRef';
import { createPersistStore } from '@/stores/createStore';
import type { CartLine } from './types';

export interface Purchase {
  cartId: string;
  /** As they were before: Shopify forgets a cart that was bought. */
  lines: CartLine[];
  total: number;
  /** False for a cart of its own, which leaves the shopper's alone. */
  isOwnCart: boolean;
}

interface BegunCheckout extends Purchase {
  checkoutUrl: string;
  /** What its page has been at; a bank's app may send people back there. */
  places: string[];
  seenAt: number;
}

/**
 * The checkout that was opened last, until it is paid. Phones end an app when they need room for the bank's: the next
 * start asks what has become of it.
 */
export const useBegunCheckout = createPersistStore<{ begun?: BegunCheckout }>(
  'begunCheckout',
  () => ({}),
);
const { getState, setState } = useBegunCheckout;

/** Milliseconds. What is paid later was paid elsewhere. */
const HOUR = 3_600_000;

/** The last checkout, while its payment may still be under way. */
export function lastCheckout() {
  const { begun } = getState();
  return begun && Date.now() - begun.seenAt < HOUR ? begun : undefined;
}

export const noteCheckout = (checkout: Purchase & { checkoutUrl: string }) =>
  setState(({ begun }) => ({
    begun: {
      ...checkout,
      places: begun?.cartId === checkout.cartId ? begun.places : [],
      seenAt: Date.now(),
    },
  }));

export const notePlace = (cartId: string, place: string) =>
  setState(({ begun }) => {
    if (begun?.cartId !== cartId) return;
    begun.seenAt = Date.now();
    if (!begun.places.includes(place)) begun.places.push(place);
  });

/** Without a cart's id: whichever it is. */
export const forgetCheckout = (cartId = getState().begun?.cartId) => {
  if (getState().begun?.cartId === cartId) setState({ begun: undefined });
};

/** Where in the root stack somebody is paying; 0 when nobody is. Whoever goes back to a page below ends that. */
export function placeOfPayment() {
  const place = rootStack()?.routes.findIndex(({ name }) => name === 'CheckoutScreen') ?? -1;
  return place > 0 && lastCheckout() ? place : 0;
}
