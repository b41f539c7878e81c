import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { isPublishedBuild } from '@/config/config';
import { watchConnection } from '@/platform/network';
import { DynamicSplash } from '@/platform/splash';
import { askAhead } from '@/services/clients/askAtStart';
import { isWithoutAnswer } from '@/services/clients/mobileApiClient';
import { refetchFailed } from '@/services/clients/queryClient';
import { ShopNotOpened } from '@/services/shop/openShop';
import { showAlertMobileApp } from '@/services/shop/startUpAlerts';
import { switchShop } from '@/services/shop/switchShop';
import { useFirstData } from '@/services/shop/useFirstData';
import { useInitialApp } from '@/services/shop/useInitialApp';
import type { ShopInfo } from '@/stores/shopInfo';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';

/** Milliseconds after which people are told what the app is waiting for: a connection, or an answer. */
const PATIENCE = { offline: 3000, online: 10_000 };

/** A request that hangs may still be answered, but a server in trouble gets no crowd of them. */
const MOST_AT_ONCE = 3;

/** The next start shows the merchant's own picture while it waits. */
function storeSplash({ splash_screen_image, splash_screen_type, android }: ShopInfo) {
  const imageUrl = splash_screen_image || android?.app_icon || '';
  DynamicSplash.setSplashConfig({
    imageUrl,
    splashScreenType: splash_screen_image ? splash_screen_type : 'ss_logo',
  });
  return imageUrl ? DynamicSplash.downLoadSplash(imageUrl) : undefined;
}

/** "cut off" is the connection's fault, "failed" the server's. A closed shop has a notice of its own. */
type State = 'waiting' | 'open' | 'cut off' | 'failed' | 'closed';

/**
 * Opens the shop that the app starts with. Whatever the server, the network or the shop say, it ends with
 * an open app or with a message that tells how to go on.
 */
export function useStart() {
  const shop = { ...useInitialApp(), ...useFirstData() };
  const hasShop = Boolean(useShopPreviewStore(shopifyDomainSelector));
  const [state, setState] = useState<State>('waiting');
  const [isLate, setLate] = useState(false);
  const underWay = useRef(new Set<AbortController>());
  const isOpen = state === 'open';

  const isLoaded = shop.validApp && !shop.isLoadingApp;
  const isReady = isLoaded && !shop.isDesignMissing;
  const trouble = shop.isLineDead ? 'cut off' : 'failed';
  // Without a shop the preview app opens on the merchant's side.
  if (!isOpen && (isReady || !hasShop)) setState('open');
  else if (!isOpen && isLoaded && shop.isDesignMissing && state !== trouble) setState(trouble);

  const giveUp = () => underWay.current.forEach((request) => request.abort());

  /** Asks for the shop. The first good answer counts, whichever request it belongs to. */
  const ask = async () => {
    const request = new AbortController();
    underWay.current.add(request);
    try {
      const opening = shop.initialApp(undefined, request.signal);
      if (underWay.current.size === 1) askAhead(request.signal);
      await opening;
      underWay.current.delete(request); // what was asked ahead beside it is still wanted
      giveUp();
    } catch (error) {
      const { reason, answer } = error as ShopNotOpened;
      // A better request has taken its place, or the app goes on waiting for an answer.
      if (reason === 'given up' || (answer && isWithoutAnswer(answer))) return;
      const isShopRefused = reason === 'outdated app' || answer?.status === 401;
      if (isShopRefused && !isPublishedBuild()) switchShop(null);
      else setState(reason === 'inactive' ? 'closed' : 'failed');
    } finally {
      underWay.current.delete(request);
    }
  };

  const begin = useEffectEvent(ask);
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

  // The merchant may switch the app on again while its people are away.
  const isClosed = state === 'closed';
  useEffect(() => {
    if (!isClosed) return undefined;
    const following = AppState.addEventListener('change', (now) => {
      if (now === 'active') void begin();
    });
    return () => following.remove();
  }, [isClosed]);

  const finish = useEffectEvent(() => {
    showAlertMobileApp(shop.shopInfo?.mobile_alert);
    return shop.shopInfo && isPublishedBuild() ? storeSplash(shop.shopInfo) : undefined;
  });
  const hasStarted = isOpen && isReady;
  useEffect(() => (hasStarted ? finish() : undefined), [hasStarted]);

  return {
    state,
    /** Nothing has come for so long that people should know. */
    isLate: isLate && state === 'waiting',
    /** For people who don't want to wait for what hangs. */
    startAgain: () => {
      giveUp();
      void ask();
    },
    /** For the app itself: what is under way may still come. */
    askAgain: () => {
      if (shop.validApp) void refetchFailed();
      else if (underWay.current.size < MOST_AT_ONCE) void ask();
    },
  };
}
