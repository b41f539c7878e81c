import { useEffect, useEffectEvent, useState } from 'react';
import { isPublishedBuild } from '@/config/config';
import { watchConnection } from '@/platform/network';
import { DynamicSplash } from '@/platform/splash';
import { isWithoutAnswer } from '@/services/clients/mobileApiClient';
import { ShopNotOpened } from '@/services/shop/openShop';
import { showAlertMobileApp } from '@/services/shop/startUpAlerts';
import { useInitialApp } from '@/services/shop/useInitialApp';
import type { ShopInfo } from '@/stores/shopInfo';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';

/** Milliseconds after which people are told what the app is waiting for: a connection, or an answer. */
const PATIENCE = { offline: 3000, online: 10_000 };

/** The next start shows the merchant's own picture while it waits. */
function storeSplash({ splash_screen_image, splash_screen_type, android }: ShopInfo) {
  const imageUrl = splash_screen_image || android?.app_icon || '';
  DynamicSplash.setSplashConfig({
    imageUrl,
    splashScreenType: splash_screen_image ? splash_screen_type : 'ss_logo',
  });
  if (imageUrl) DynamicSplash.downLoadSplash(imageUrl);
}

/** A closed shop has a notice of its own over the whole screen. */
type State = 'waiting' | 'open' | 'failed' | 'closed';

/**
 * Opens the shop that the app starts with. Whatever the server, the network or the shop say, it ends with
 * an open app or with a message that tells how to go on.
 */
export function useStart() {
  const shop = useInitialApp();
  const hasShop = Boolean(useShopPreviewStore(shopifyDomainSelector));
  const [state, setState] = useState<State>('waiting');
  const [isLate, setLate] = useState(false);
  const isOpen = state === 'open';

  const isLoaded = shop.validApp && !shop.isLoadingApp;
  const isReady = isLoaded && !shop.isDesignMissing;
  // Without a shop the preview app opens on the merchant's side.
  if (!isOpen && (isReady || !hasShop)) setState('open');
  else if (state === 'waiting' && isLoaded && shop.isDesignMissing) setState('failed');

  const start = async () => {
    try {
      await shop.initialApp();
    } catch (error) {
      const { reason, answer } = error as ShopNotOpened;
      if (answer && isWithoutAnswer(answer)) return; // the app goes on waiting for one
      const isShopRefused = reason === 'outdated app' || answer?.status === 401;
      if (isShopRefused && !isPublishedBuild()) useShopPreviewStore.getState().setShopPreview(null);
      else setState(reason === 'inactive' ? 'closed' : 'failed');
    }
  };

  const begin = useEffectEvent(start);
  useEffect(() => {
    if (isOpen) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    let wasOnline: boolean | undefined;
    const stopWatching = watchConnection((isOnline) => {
      if (isOnline === wasOnline) return;
      wasOnline = isOnline;
      if (isOnline) void begin();
      const tell = () => {
        setLate(true);
        if (!isOnline) void begin(); // the device may be wrong about its connection
      };
      clearTimeout(timer);
      timer = setTimeout(tell, isOnline ? PATIENCE.online : PATIENCE.offline);
    });
    return () => {
      stopWatching();
      clearTimeout(timer);
    };
  }, [isOpen]);

  const finish = useEffectEvent(() => {
    showAlertMobileApp(shop.shopInfo?.mobile_alert);
    if (shop.shopInfo && isPublishedBuild()) storeSplash(shop.shopInfo);
  });
  const hasStarted = isOpen && isReady;
  useEffect(() => {
    if (hasStarted) finish();
  }, [hasStarted]);

  return {
    state,
    /** Nothing has come for so long that people should know. */
    isLate: isLate && state === 'waiting',
    isTrying: shop.isLoadingShopInfo || (shop.validApp && shop.isLoadingApp),
    start,
  };
}
