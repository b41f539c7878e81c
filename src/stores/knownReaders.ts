import { createPersistStore } from './createStore';

interface KnownReaders {
  /**
   * Shops that were told whose messages this device gets. Where nobody is signed in by now, such a shop has not heard
   * of the sign-out yet.
   */
  shops: string[];
}

export const useKnownReaders = createPersistStore<KnownReaders>('knownReaders', () => ({
  shops: [],
}));

export const noteReader = (shop: string, isKnown: boolean) =>
  useKnownReaders.setState(({ shops }) => ({
    shops: [...shops.filter((each) => each !== shop), ...(isKnown ? [shop] : [])],
  }));
