import { refuse, type Route } from '../http';
import { cloudRoutes } from './cloud';
import { customerRoutes } from './customers';
import { designRoutes } from './design';
import { notificationRoutes } from './notifications';
import { shopRoutes } from './shop';
import { isSigned } from './signature';
import { startUpRoutes } from './startUp';
import { trackingRoutes } from './tracking';
import { uploadedRoutes, uploadRoutes } from './uploads';
import { passRoutes, walletRoutes } from './wallet';

/** An answer that only a signed request gets. */
const signed = (route: Route): Route => ({
  ...route,
  answer: (call) => (isSigned(call) ? route.answer(call) : refuse(401, 'Invalid signature')),
});

const forTheApp = [
  ...startUpRoutes,
  ...designRoutes,
  ...shopRoutes,
  ...customerRoutes,
  ...notificationRoutes,
  ...trackingRoutes,
  ...uploadRoutes,
  ...walletRoutes,
];

export const mobileRoutes: Route[] = [
  ...cloudRoutes,
  ...uploadedRoutes,
  ...passRoutes,
  ...forTheApp.map(signed),
];
