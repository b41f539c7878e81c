import { createStore } from './createStore';

export interface ReviewOrder {
  order_by: 'date' | 'rating';
  order_type: 'asc' | 'desc';
}

interface RatingReviewsState extends ReviewOrder {
  limit: number;
  setRatingReviewsStore(change: Partial<ReviewOrder>): void;
  clearRatingReviewsStore(): void;
}

const initial = { limit: 20, order_by: 'date', order_type: 'desc' } as const;

/** How every list of reviews is ordered, until the app starts again. */
export const useRatingReviewsStore = createStore<RatingReviewsState>((set) => ({
  ...initial,
  setRatingReviewsStore: (change) => set(change),
  clearRatingReviewsStore: () => set(initial),
}));
