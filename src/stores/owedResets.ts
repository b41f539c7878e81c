import { createPersistStore } from './createStore';

interface OwedResets {
  /** Shops whose assistant still has a conversation with somebody who has signed out here. */
  shops: string[];
}

export const useOwedResets = createPersistStore<OwedResets>('owedResets', () => ({ shops: [] }));
