import { accountRoutes } from './accounts/accountApi';
import { adminRoutes } from './admin';
import { analyticsRoutes } from './analytics';
import { appServiceRoutes } from './appServices';
import { assistantRoutes } from './assistant';
import { cdnRoutes } from './cdn';
import { flagRoutes } from './flags';
import type { Route } from './http';
import { iconRoutes } from './icons';
import { mobileRoutes } from './mobile';
import { pageRoutes } from './pages';
import { placeRoutes } from './places';
import { proxyRoutes } from './proxy';
import { storefrontRoutes } from './storefront';
import { updateRoutes } from './updates';
import { usedAppsRoutes } from './usedApps';

/** Every answer of the demo. The first route that fits a request answers it. */
export const routes: Route[] = [
  ...storefrontRoutes,
  ...accountRoutes,
  ...mobileRoutes,
  ...adminRoutes,
  ...analyticsRoutes,
  ...appServiceRoutes,
  ...assistantRoutes,
  ...proxyRoutes,
  ...cdnRoutes,
  ...flagRoutes,
  ...iconRoutes,
  ...pageRoutes,
  ...placeRoutes,
  ...updateRoutes,
  ...usedAppsRoutes,
];
