import { useEffect } from 'react';
import { forgetReviewDraft, useReviewDraftStore } from '@/stores/reviewDraft';
import { getUniqueId } from '@/utils/getUniqueId';
import { useCreateReviewStore, type ReviewDraft } from './createReviewStore';

/** Writes down what would be lost with the form. */
export const keepDraft = (productId: string, { rate, title, body, images }: ReviewDraft) => {
  const photos = images.flatMap(({ url }) => url ?? []);
  useReviewDraftStore.setState({ productId, rate, title, body, photos });
};

/** Whoever leaves the form begins anew; one that went with the app is as it was, but for photos still on their way. */
export function useKeptDraft(productId = '') {
  useEffect(() => {
    const { setCreateReviewParams, clearCreateReviewParams } = useCreateReviewStore.getState();
    const kept = useReviewDraftStore.getState();
    if (kept.productId === productId) {
      const { rate, title, body, photos } = kept;
      const images = photos.map((url) => ({ id: getUniqueId(), path: url, url }));
      setCreateReviewParams({ rate, title, body, images });
    } else forgetReviewDraft();
    const unfollow = useCreateReviewStore.subscribe(({ payload }) => keepDraft(productId, payload));
    return () => {
      unfollow();
      forgetReviewDraft();
      clearCreateReviewParams();
    };
  }, [productId]);
}
