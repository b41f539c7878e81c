/*
 * Joins the routes of the outside apps into one list and puts the same token check before each
 * answer. A route added to one of the app lists is covered without doing anything itself.
 */
import { proxyToken } from '../data/shop';
import { refuse, type Route } from '../http';
import { backInStockRoutes } from './backInStock';
import { deliveryRoutes } from './delivery';
import { giftRoutes } from './gifts';
import { loyaltyRoutes } from './loyalty';
import { registrationRoutes } from './registration';
import { reviewRoutes } from './reviews';
import { searchRoutes } from './search';
import { sizeChartRoutes } from './sizeChart';
import { stockRoutes } from './stock';

/**
 * Returns a copy with another `answer`, so the lists that the apps export stay as they are.
 */
const signedIn = (route: Route): Route => ({
  ...route,
  // The whole header is compared. A missing one gets a 401 too, and the route's own answer never
  // runs.
  answer: (call) =>
    call.headers.authorization === `Bearer ${proxyToken}`
      ? route.answer(call)
      : refuse(401, 'Unauthenticated'),
});

/** The shop's outside apps, one file each. An app that `data/integrations.ts` lists needs its answers here. */
export const proxyRoutes: Route[] = [
  ...backInStockRoutes,
  ...deliveryRoutes,
  ...giftRoutes,
  ...loyaltyRoutes,
  ...registrationRoutes,
  ...reviewRoutes,
  ...searchRoutes,
  ...sizeChartRoutes,
  ...stockRoutes,
].map(signedIn);
