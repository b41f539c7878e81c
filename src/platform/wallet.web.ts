import type { wallet as phone } from './wallet';

/** A browser reaches no wallet. */
export const wallet: typeof phone = {
  isAvailable: async () => false,
  hasPass: async () => false,
  addPass: async () => false,
};
