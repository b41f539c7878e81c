import { useMutation } from '@tanstack/react-query';
import { useTranslation } from '@/i18n/translator';
import { useLeave } from '@/routing/useLeave';
import { reviewQueryKeys } from '@/services/reviews/reviewQueryService';
import { sendReview } from '@/services/reviews/sendReview';
import { useReviewApp } from '@/services/reviews/useReviewApp';
import { getCustomer } from '@/stores/appStore';
import { useReviewDraftStore } from '@/stores/reviewDraft';
import { toast } from '@/stores/toast';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { usePress } from '@/utils/usePress';
import { useCreateReviewStore } from './createReviewStore';
import { keepDraft } from './useKeptDraft';
import { useReviewPhotos } from './useReviewPhotos';

/** Sends the review that is being written, once however often it is asked to, and closes its form. */
export function useSendReview(productId: string) {
  const { app } = useReviewApp();
  const { linksOf } = useReviewPhotos();
  const { mutateAsync } = useMutation({
    mutationKey: reviewQueryKeys.sendReview(),
    mutationFn: sendReview,
  });
  const leave = useLeave();
  const { t } = useTranslation();

  const [send, isSendingReview] = usePress(async () => {
    const { payload } = useCreateReviewStore.getState();
    const { images, ...draft } = payload;
    const triedAt = useReviewDraftStore.getState().triedAt || Date.now();
    const { id, firstName, lastName, displayName, email } = getCustomer();
    // without a name the shop calls its customers by their address or number, and everybody reads a review
    const ownName = firstName || lastName ? displayName : '';
    try {
      await mutateAsync({
        ...draft,
        ...(id && { email: email ?? '' }),
        name: (id ? ownName : draft.name.trim()) || t('product:anonymous'), // some review apps refuse an empty one
        app,
        product_id: cleanShopifyPrefix(productId),
        images: await linksOf(images),
      });
      leave();
      toast.show({ message: t('integrations:toast_review_sent'), variant: 'success' });
    } catch {
      // a form that is still open stays as it is, to be sent again; one that was left opens so the next time
      if (!useReviewDraftStore.getState().productId) {
        keepDraft(productId, payload);
        useReviewDraftStore.setState({ triedAt });
      }
      toast.show({ message: t('common:try_later'), variant: 'danger' });
    }
  });
  return { sendReview: () => void send(), isSendingReview };
}
