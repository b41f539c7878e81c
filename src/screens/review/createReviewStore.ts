import type { NewReview } from '@/services/reviews/reviewApi';
import { createStore } from '@/stores/createStore';

/** A photo that goes with the review. It is stored as soon as it is chosen. */
export interface ReviewPhoto {
  id: string;
  /** The file on this device; empty while it comes from the gallery. */
  path: string;
  name?: string;
  mime?: string;
  /** Where it is stored; none until then. */
  url?: string;
  hasFailed?: boolean;
}

/** What the shopper has chosen and typed so far. */
export interface ReviewDraft extends Pick<NewReview, 'rate' | 'title' | 'body' | 'name' | 'email'> {
  images: ReviewPhoto[];
}

interface CreateReviewState {
  payload: ReviewDraft;
  setCreateReviewParams(change: Partial<ReviewDraft>): void;
  addImages(photos: ReviewPhoto[]): void;
  removeImage(id: string): void;
  /** Does nothing for a photo that was removed meanwhile. */
  updateImage(id: string, change: Partial<ReviewPhoto>): void;
  clearCreateReviewParams(): void;
}

const empty: ReviewDraft = { rate: 5, title: '', body: '', name: '', email: '', images: [] };

/** The review that is being written. It lives as long as its screen. */
export const useCreateReviewStore = createStore<CreateReviewState>((set) => ({
  payload: empty,
  setCreateReviewParams: (change) => set(({ payload }) => ({ payload: { ...payload, ...change } })),
  addImages: (photos) =>
    set(({ payload }) => {
      payload.images.push(...photos);
    }),
  removeImage: (id) =>
    set(({ payload }) => {
      payload.images = payload.images.filter((photo) => photo.id !== id);
    }),
  updateImage: (id, change) =>
    set(({ payload }) => {
      Object.assign(payload.images.find((photo) => photo.id === id) ?? {}, change);
    }),
  clearCreateReviewParams: () => set({ payload: empty }),
}));
