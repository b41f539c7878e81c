import { createPersistStore } from './createStore';

/** What a guest had put into the cart; it goes along when they sign in. */
interface AnonymousCartLine {
  merchandiseId: string;
  quantity: number;
}

interface CartState {
  /** Shopify's id of the shopper's cart; none before the first thing is put into it. */
  cartId?: string;
  anonymousCartLines: AnonymousCartLine[];
  /**
   * The customer's cart that the guest's products are on their way to, and what it held before: should the
   * app end meanwhile, the next start can tell whether they have arrived.
   */
  joining?: { cartId: string; held: AnonymousCartLine[] };
  /** The cart that the server is known to hold for the customer: what lies in another one is new. */
  customerCartId?: string;
  /** A new cart's country, when it is not the app's. */
  countryCodeDefault: string | null;
  setCartId(cartId: string | undefined): void;
  setAnonymousCartLines(lines: AnonymousCartLine[]): void;
  setCartStore(partial: Partial<CartState>): void;
  clear(): void;
}

export const useCartStore = createPersistStore<CartState>('cart', (set) => ({
  anonymousCartLines: [],
  countryCodeDefault: null,
  setCartId: (cartId) => set({ cartId }),
  setAnonymousCartLines: (anonymousCartLines) => set({ anonymousCartLines }),
  setCartStore: (partial) => set(partial),
  clear: () =>
    set({
      cartId: undefined,
      customerCartId: undefined,
      joining: undefined,
      anonymousCartLines: [],
    }),
}));

/** The shopper's cart; in a browser another tab may have begun it. */
export function findCartId() {
  if (!useCartStore.getState().cartId) useCartStore.readAgain();
  return useCartStore.getState().cartId;
}

export const cartIdSelector = (state: CartState) => state.cartId;
