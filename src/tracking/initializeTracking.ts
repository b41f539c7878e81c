import { getDeviceId } from '@/platform/deviceId';
import { getCustomer } from '@/stores/appStore';
import { eventManager } from './eventManager';

/** Says whose reports follow: the customer's, or this device's. */
export async function initializeTracking() {
  const device = await getDeviceId().catch(() => undefined);
  eventManager.setUserId(getCustomer().email || device);
  return eventManager;
}
