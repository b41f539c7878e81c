import { useAppStore } from '@/stores/appStore';
import { qnTrackingProvider } from '@/tracking/qnTrackingProvider';
import { useSegmentTracking } from '@/tracking/useSegmentTracking';

/** Reports how long the app was in use, and adds it up until something is bought. */
export function SegmentActiveSubscription() {
  useSegmentTracking((time_spent) => {
    qnTrackingProvider.trackCustomerBySpentTime({ time_spent });
    const { firstCheckoutComplete, setAppStore } = useAppStore.getState();
    if (typeof firstCheckoutComplete === 'number')
      setAppStore({ firstCheckoutComplete: firstCheckoutComplete + time_spent });
  });
  return null;
}
