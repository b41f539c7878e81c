import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import { useIsOpen } from '@/components/customer/useIsOpen';
import { reviewQueryKeys } from '@/services/reviews/reviewQueryService';
import { sendReview } from '@/services/reviews/sendReview';
import { useReviewApp } from '@/services/reviews/useReviewApp';
import { getCustomer } from '@/stores/appStore';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { useCreateReviewStore } from './createReviewStore';

/** Sends the review that is being written, once however often it is asked to, and closes its form. */
export function useSendReview(productId: string) {
  const { app } = useReviewApp();
  const navigation = useNavigation();
  const { key } = useRoute();
  const { mutateAsync, isPending } = useMutation({
    mutationKey: reviewQueryKeys.sendReview(),
    mutationFn: sendReview,
  });
  const isSending = useRef(false);
  const isOpen = useIsOpen();

  /** Takes the form away, also from under a screen that was opened above it meanwhile. */
  const close = () => {
    const target = navigation.getState()?.key;
    if (isOpen.current) navigation.dispatch({ ...StackActions.pop(), source: key, target });
  };

  const send = async () => {
    if (isSending.current) return;
    isSending.current = true;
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
      close();
    } catch {
      // the form stays as it is, to be sent again
    }
    isSending.current = false;
  };
  return { sendReview: () => void send(), isSendingReview: isPending };
}
