import { apiVersion, startUpRecord, storefrontToken } from './data/shop';
import { hosts } from './hosts';
import { ok, refuse, to, type Route } from './http';

/** The merchant's side of Quenlo's API. Any bearer token counts as the merchant's. */
const forMerchants = (route: Route): Route => ({
  ...route,
  answer: (call) =>
    /^Bearer \S/.test(call.headers.authorization ?? '')
      ? route.answer(call)
      : refuse(401, 'Unauthenticated'),
});

const { shop } = startUpRecord(() => '');

export const adminRoutes: Route[] = [
  to(`GET ${hosts.api}/api/mobile/admin/shops/detail`, () =>
    ok({
      theme_id: 1,
      publish_changes: 0,
      used_v3: 1,
      crisp_id: '',
      is_expert: shop.is_expert,
      email: shop.email,
      name: shop.name,
      phone: '',
      shopify_domain: hosts.shop,
      timezone: '(GMT-08:00) Pacific Time',
      shopify_api_version: apiVersion,
      storefront_access_token: storefrontToken,
    }),
  ),
].map(forMerchants);
