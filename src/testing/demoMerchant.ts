import { useShopAdminStore } from '@/stores/shopAdmin';
import { newToken } from '../../demo/admin/access';
import type { Domain } from '../../demo/data/shops';
import { hosts } from '../../demo/hosts';

/** A shop of the demo as this device lists it once its merchant has signed in. */
export const merchantsShop = (shopDomain: Domain) => ({
  shopDomain,
  shopName: shopDomain,
  themeId: null,
  mode: 'preview' as const,
  accessToken: newToken(shopDomain),
});

/** Signs a shop's merchant in: the admin screens work on that shop from now on. */
export function becomeMerchant(shopDomain: Domain = hosts.shop) {
  const shopAdminPreview = merchantsShop(shopDomain);
  useShopAdminStore.setState({ shopAdminPreview });
  return shopAdminPreview;
}
