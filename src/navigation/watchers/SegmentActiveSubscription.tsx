import { useAppStore } from '@/stores/appStore';
import { qnTrackingProvider } from '@/tracking/qnTrackingProvider';
import { useSegmentTracking } from '@/tracking/useSegmentTracking';
import { useWhileActive } from '@/utils/useWhileActive';

const { getState } = useAppStore;

/** Puts the time since `activeTime` to what was counted before, until something has been bought. */
function addUp() {
  const { activeTime, firstCheckoutComplete: before, setAppStore } = getState();
  const now = Date.now();
  if (typeof before !== 'number') return;
  const firstCheckoutComplete = before + Math.floor((now - activeTime) / 1000);
  setAppStore({ firstCheckoutComplete, activeTime: now });
}

/** Reports how long the app was in use, and adds it up for the first purchase. */
export function SegmentActiveSubscription() {
  useSegmentTracking((time_spent) => qnTrackingProvider.trackCustomerBySpentTime({ time_spent }));
  useWhileActive(() => {
    getState().setAppStore({ activeTime: Date.now() });
    return addUp;
  });
  return null;
}
