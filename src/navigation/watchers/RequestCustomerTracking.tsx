import { useEffect } from 'react';
import { isPublishedBuild } from '@/config/config';
import { allowAdvertiserTracking } from '@/platform/analytics';
import { askTrackingPermission } from '@/platform/trackingPermission';
import { getShopInfo } from '@/stores/shopInfo';

async function request() {
  if (!isPublishedBuild() || !getShopInfo()?.shop.customer_tracking) return;
  if (await askTrackingPermission()) await allowAdvertiserTracking();
}

/** Asks whether advertisers may follow the shopper, where the merchant's advertisements want to know. */
export function RequestCustomerTracking() {
  useEffect(() => void request().catch(() => {}), []);
  return null;
}
