import { apiVersion } from '../data/shop';
import { shops, storefrontTokenOf } from '../data/shops';
import { hosts } from '../hosts';
import { ok, refuse, to, type Route } from '../http';
import { shopNow } from '../shopNow';
import { hasUnpublished, liveTheme } from '../themes';
import { accessRoutes, forMerchants } from './access';
import { campaignRoutes } from './campaigns';
import { adminDesignRoutes } from './design';
import { helpAddress, helpRoutes } from './help';
import { listingsOf } from './listings';
import { hasOldDesign, migrated } from './migration';
import { adminPageRoutes } from './page';
import { reportRoutes } from './reports';
import { settings } from './settings';

const base = `${hosts.api}/api/mobile/admin`;

/** The merchant's side of Quenlo's API. */
const forSignedIn: Route[] = [
  ...campaignRoutes,
  ...adminDesignRoutes,
  to(`GET ${base}/shops/detail`, () => {
    const { name, email, timezone } = shops[shopNow()];
    const theme = liveTheme();
    return ok({
      theme_id: theme,
      publish_changes: hasUnpublished() ? 1 : 0,
      used_v3: hasOldDesign(shopNow()) ? 0 : 1,
      crisp_id: `crisp-${theme}`,
      is_expert: false,
      email,
      name,
      phone: '',
      shopify_domain: shopNow(),
      timezone,
      shopify_api_version: apiVersion,
      storefront_access_token: storefrontTokenOf(shopNow()),
    });
  }),
  to(`GET ${base}/themes/:id`, ({ params }) => ok({ id: Number(params.id) })),
  to(`GET ${base}/information-store-listings/app-status`, () => ok(listingsOf(shopNow()))),
  to(`GET ${base}/settings`, ({ here }) =>
    ok(
      settings().map(({ help, ...setting }) => ({
        ...setting,
        guideline_url: help ? helpAddress(here, help) : '',
      })),
    ),
  ),
  to(`PUT ${base}/settings/toggle`, ({ json }) => {
    const setting = settings().find(({ key }) => key === json.key);
    if (!setting) return refuse(404, 'No such setting');
    setting.is_enabled = json.value ? 1 : 0;
    return ok({ value: json.value });
  }),
  to(`POST ${hosts.api}/api/v3/shops/migrate-to-v3`, () => {
    migrated().add(shopNow());
    return ok();
  }),
  ...reportRoutes,
];

export const adminRoutes: Route[] = [
  ...accessRoutes,
  ...adminPageRoutes,
  ...helpRoutes,
  ...forSignedIn.map(forMerchants),
];
