import { proxyToken } from '../data/shop';
import { hosts } from '../hosts';
import { ok, refuse, to, type Route } from '../http';
import { deliveryRoutes } from './delivery';
import { reviewRoutes } from './reviews';
import { searchRoutes } from './search';

const signedIn = (route: Route): Route => ({
  ...route,
  answer: (call) =>
    call.headers.authorization === `Bearer ${proxyToken}`
      ? route.answer(call)
      : refuse(401, 'Unauthenticated'),
});

/** The shop's outside apps, one file each. An app that `data/integrations.ts` lists needs its answers here. */
export const proxyRoutes: Route[] = [
  to(`GET ${hosts.proxy}/api/loyalty/v2/vellmark/shop/localizations`, () => ok({})),
  ...deliveryRoutes,
  ...reviewRoutes,
  ...searchRoutes,
].map(signedIn);
