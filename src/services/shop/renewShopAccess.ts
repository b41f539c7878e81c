import { getShopInfo as storedShopInfo, useShopInfoStore } from '@/stores/shopInfo';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { once } from '@/utils/once';
import { getShopInfo } from './shopInfoApi';
import { shopInfoOf } from './shopInfoForm';

/** Milliseconds after which a server that had no other token is asked again. */
const REST = 30_000;
let askedInVainAt = -Infinity;

const currentToken = () => storedShopInfo()?.shop.storefront_access_token;

/**
 * A merchant who installs Quenlo anew gives it a new token for the shop; the old one ends while people have the app
 * open. Tells whether there is another one now than that which Shopify has refused.
 */
export const renewShopAccess = once(
  async (refused: string) => {
    const { shopDomain: shopifyDomain, themeId } = useShopPreviewStore.getState().shopPreview ?? {};
    if (!shopifyDomain || !currentToken()) return false;
    if (currentToken() !== refused) return true;
    if (Date.now() - askedInVainAt < REST) return false;

    const answer = await getShopInfo({ shopifyDomain, themeId });
    const { shop, shopify_api_version } = shopInfoOf(answer.data?.data) ?? {};
    const shopInfo = storedShopInfo();
    if (!shopInfo || currentToken() !== refused) return false; // the shop was left meanwhile
    const storefront_access_token = shop?.storefront_access_token;
    if (!storefront_access_token || storefront_access_token === refused) {
      askedInVainAt = Date.now();
      return false;
    }
    useShopInfoStore.getState().setShopInfo({
      ...shopInfo,
      shopify_api_version: shopify_api_version || shopInfo.shopify_api_version,
      shop: { ...shopInfo.shop, storefront_access_token },
    });
    return true;
  },
  (refused) => refused,
);
