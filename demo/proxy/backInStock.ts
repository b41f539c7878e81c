import { hosts } from '../hosts';
import { json, to, type Route } from '../http';

/** Takes the address of who waits for a product. */
export const backInStockRoutes: Route[] = [
  to(`POST ${hosts.proxy}/api/back_in_stock/v1/:app/request-notify`, () => json({ status: true })),
];
