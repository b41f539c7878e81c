import { imageCache } from '@/platform/imageCache';
import { cartQueryKeys } from '@/services/cart/cartQueryService';
import { queryClient } from '@/services/clients/queryClient';
import { loyaltyQueryKeys } from '@/services/loyalty/loyaltyQueryService';
import { SVGCacheService } from '@/services/design/SVGCacheService';
import { useAppDesignStore } from '@/stores/appDesign';
import { useAppStore } from '@/stores/appStore';
import { useCartStore } from '@/stores/cart';

/** Forgets pictures, cart and choices. Who is signed in stays so, and the next start fetches the design anew. */
export async function clearCache() {
  void queryClient.invalidateQueries({ queryKey: loyaltyQueryKeys.base(), type: 'active' });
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
  await imageCache.clear();
}
