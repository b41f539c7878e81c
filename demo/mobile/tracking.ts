import { hosts } from '../hosts';
import { ok, to, type Route } from '../http';

const base = `${hosts.api}/api/mobile`;

/** Reports that the app sends and whose answers it does not read. The control's log shows them to tests. */
export const trackingRoutes: Route[] = [
  'v1/utils/track-preview-app-installation',
  'v1/customer-action-tracking',
  'v1/product-trackings/:kind',
  'v1/customer-trackings/first-purchase',
  'v3/sessions/logs',
].map((path) => to(`POST ${base}/${path}`, () => ok()));
