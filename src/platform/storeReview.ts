import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The system's own question for a review. It decides itself whether to ask; a browser never does. */
export const storeReview = {
  async request() {
    try {
      if (await isAvailableAsync()) await requestReview();
    } catch {
      // Nobody waits for the question.
    }
  },
};
