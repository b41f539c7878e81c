import { createPersistStore } from './createStore';

export interface CartState {
  /** Shopify's id of the shopper's cart; none before the first thing is put into it. */
  cartId?: string;
  setCartId(cartId: string | undefined): void;
  clear(): void;
}

export const useCartStore = createPersistStore<CartState>('cart', (set) => ({
  setCartId: (cartId) => set({ cartId }),
  clear: () => set({ cartId: undefined }),
}));
