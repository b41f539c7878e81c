import { useEffect } from 'react';
import { isPublishedBuild } from '@/config/config';
import { allowAdvertiserTracking } from '@/platform/analytics';
import { askTrackingPermission } from '@/platform/trackingPermission';
import { modalFlow } from '@/services/notifications/modalFlow';
import { getShopInfo } from '@/stores/shopInfo';

async function request() {
  const isAllowed = await askTrackingPermission();
  // also a no: they may have taken a yes back in the phone's settings
  if (isAllowed !== undefined) await allowAdvertiserTracking(isAllowed);
}

/** Asks whether advertisers may follow the shopper, where the merchant's advertisements want to know. */
export function RequestCustomerTracking() {
  useEffect(() => {
    if (isPublishedBuild() && getShopInfo()?.shop.customer_tracking) modalFlow.ask(request);
  }, []);
  return null;
}
