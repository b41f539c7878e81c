import { CONFIG, isPublishedBuild } from '@/config/config';
import { marketingService } from '@/platform/marketingService';
import type { ShopInfo } from '@/stores/shopInfo';

/** Tells Quenlo's marketing which merchant looks at their shop in the preview app. */
export async function initCustomerIOConfig({ shop }: ShopInfo) {
  const { BUNDLE_APP_ID, CustomerIOApiKey: apiKey, CustomerIOSiteID: siteId } = CONFIG;
  if (isPublishedBuild() || BUNDLE_APP_ID !== 'io.quenlo.preview' || !apiKey) return;
  try {
    await marketingService.initialize({ apiKey, siteId });
    await marketingService.identify({
      userId: shop.email,
      traits: { shop_id: shop.id, first_name: shop.name },
    });
  } catch {
    // The shop opens just as well.
  }
}
