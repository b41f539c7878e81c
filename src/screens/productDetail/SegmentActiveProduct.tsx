import { useEffect } from 'react';
import { qnTrackingProvider } from '@/tracking/qnTrackingProvider';
import { useQNTrackingEvent } from '@/tracking/useQNTrackingEvent';
import { useTimeSpent } from '@/tracking/useTimeSpent';

/** Tells Quenlo that a product was looked at, and for how long. Takes the bare id, draws nothing. */
export function SegmentActiveProduct({ productId }: { productId: string }) {
  const { QNTrackViewProductDetail } = useQNTrackingEvent();
  useEffect(
    () => void QNTrackViewProductDetail({ product_id: productId }),
    [QNTrackViewProductDetail, productId],
  );
  useTimeSpent((time_spent) =>
    qnTrackingProvider.trackViewProduct({ product_id: productId, time_spent }),
  );
  return null;
}
