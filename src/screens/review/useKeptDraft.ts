import { useEffect } from 'react';
import { forgetReviewDraft, useReviewDraftStore } from '@/stores/reviewDraft';
import { useCreateReviewStore } from './createReviewStore';

/** Whoever leaves the form begins anew; one that went with the app is as it was. */
export function useKeptDraft(productId = '') {
  useEffect(() => {
    const { setCreateReviewParams, clearCreateReviewParams } = useCreateReviewStore.getState();
    const { productId: reviewed, triedAt: _triedAt, ...words } = useReviewDraftStore.getState();
    if (reviewed === productId) setCreateReviewParams(words);
    else forgetReviewDraft();
    const unfollow = useCreateReviewStore.subscribe(({ payload: { rate, title, body } }) =>
      useReviewDraftStore.setState({ productId, rate, title, body }),
    );
    return () => {
      unfollow();
      forgetReviewDraft();
      clearCreateReviewParams();
    };
  }, [productId]);
}
