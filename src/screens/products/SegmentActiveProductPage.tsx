import { qnTrackingProvider } from '@/tracking/qnTrackingProvider';
import { useTimeSpent } from '@/tracking/useTimeSpent';

/** Tells Quenlo how long a collection was looked at. Takes the bare id, draws nothing. */
export function SegmentActiveProductPage({ collectionId }: { collectionId: string }) {
  useTimeSpent((time_spent) =>
    qnTrackingProvider.trackViewProducts({ collection_id: collectionId, time_spent }),
  );
  return null;
}
