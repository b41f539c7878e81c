import { useEffect, useRef } from 'react';
import { watchPlace } from '@/routing/markPlace';
import { navigateNow } from '@/routing/navigate';
import { useInitialApp } from '@/services/shop/useInitialApp';
import type { ShopInfo } from '@/stores/shopInfo';

type Shop = NonNullable<Parameters<ReturnType<typeof useInitialApp>['initialApp']>[0]>;

/**
 * Leads from a merchants' screen or sheet to a shop as shoppers see it. Who leaves that before the shop has opened
 * stays where they are, and keeps the shop that they had.
 */
export function usePreviewShop() {
  const { initialApp, isLoadingShopInfo } = useInitialApp();
  const wish = useRef<AbortController>(undefined);
  useEffect(() => () => wish.current?.abort(), []);

  const previewShop = async (shop: Shop, onOpened?: (shopInfo: ShopInfo) => void) => {
    const { leaving, stopWatching } = watchPlace();
    wish.current = leaving;
    try {
      const shopInfo = await initialApp(shop, leaving.signal);
      onOpened?.(shopInfo);
    } finally {
      stopWatching();
    }
    navigateNow('SplashScreen');
  };
  return { previewShop, isLoadingShopInfo };
}
