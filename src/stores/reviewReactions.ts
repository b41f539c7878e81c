import { createPersistStore } from './createStore';

export type Reaction = 'likes' | 'dislikes';

interface ReviewReactionsState {
  /** By review app, kind and id of the entry: whether this device likes it. */
  likes: Record<string, boolean>;
  dislikes: Record<string, boolean>;
  /** Gives a reaction, or takes it back. */
  setReaction(key: string, kind: Reaction): void;
}

export const useReviewReactionsStore = createPersistStore<ReviewReactionsState>(
  'reviews',
  (set) => ({
    likes: {},
    dislikes: {},
    setReaction: (key, kind) =>
      set((state) => {
        state[kind][key] = !state[kind][key];
      }),
  }),
);
