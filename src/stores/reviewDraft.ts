import { createPersistStore } from './createStore';

interface ReviewDraft {
  /** What it is about; empty when no review is being written. */
  productId: string;
  rate: number;
  title: string;
  body: string;
  /** Addresses of the photos that are stored already. */
  photos: string[];
  /** When it was first sent, in milliseconds; 0 until then. What became of it may be unknown. */
  triedAt: number;
}

const none: ReviewDraft = {
  productId: '',
  rate: 5,
  title: '',
  body: '',
  photos: [],
  triedAt: 0,
};

/**
 * The review that is being written. Phones end the app when somebody changes in the settings what it may use, and at
 * times when the camera needs the room.
 */
export const useReviewDraftStore = createPersistStore<ReviewDraft>('reviewDraft', () => none);

export const forgetReviewDraft = () => useReviewDraftStore.setState(none);
