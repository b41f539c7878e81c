import { languageAtStart } from '@/i18n/languageActive';
import { imageCache } from '@/platform/imageCache';
import { cartQueryKeys } from '@/services/cart/cartQueryService';
import { queryClient } from '@/services/clients/queryClient';
import { refreshShop } from '@/services/clients/shopAnswers';
import { SVGCacheService } from '@/services/design/SVGCacheService';
import { setLanguageApp } from '@/services/language/loadLocaleResource';
import { useAppDesignStore } from '@/stores/appDesign';
import { useAppStore } from '@/stores/appStore';
import { useCartStore } from '@/stores/cart';
import { getShopInfo } from '@/stores/shopInfo';

/** Forgets pictures, cart and choices. Who is signed in stays so, and the next start fetches the design anew. */
export async function clearCache() {
  const { cartId = '', clear } = useCartStore.getState();
  clear();
  queryClient.removeQueries({ queryKey: cartQueryKeys.getCart({ cartId }) });
  useAppStore.getState().setAppStore({
    countryCode: null,
    currencyCode: null,
    defaultLanguage: null,
  });
  useAppDesignStore.getState().updateTimestamp(null);
  SVGCacheService.clear();
  // all was read in a language and a country that are no longer chosen
  const shopInfo = getShopInfo();
  if (shopInfo) setLanguageApp(languageAtStart(shopInfo));
  refreshShop();
  await imageCache.clear();
}
