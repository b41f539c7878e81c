import { useMutation } from '@tanstack/react-query';
import { useTranslation } from '@/i18n/translator';
import { useLeave } from '@/routing/useLeave';
import { reviewQueryKeys } from '@/services/reviews/reviewQueryService';
import { sendReview } from '@/services/reviews/sendReview';
import { useReviewApp } from '@/services/reviews/useReviewApp';
import { getCustomer } from '@/stores/appStore';
import { toast } from '@/stores/toast';
import { useOnce } from '@/utils/once';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { useCreateReviewStore } from './createReviewStore';

/** Sends the review that is being written, once however often it is asked to, and closes its form. */
export function useSendReview(productId: string) {
  const { app } = useReviewApp();
  const { mutateAsync, isPending } = useMutation({
    mutationKey: reviewQueryKeys.sendReview(),
    mutationFn: sendReview,
  });
  const leave = useLeave();
  const { t } = useTranslation();

  const send = useOnce(async () => {
    const { images, ...draft } = useCreateReviewStore.getState().payload;
    const { id, displayName, email } = getCustomer();
    try {
      await mutateAsync({
        ...draft,
        ...(id && { name: displayName ?? '', email: email ?? '' }),
        app,
        product_id: cleanShopifyPrefix(productId),
        images: images.map(({ url = '' }) => url),
      });
      leave();
      toast.show({ message: t('integrations:toast_review_sent'), variant: 'success' });
    } catch {
      // a form that is still open stays as it is, to be sent again
      toast.show({ message: t('common:try_later'), variant: 'danger' });
    }
  });
  return { sendReview: () => void send(), isSendingReview: isPending };
}
