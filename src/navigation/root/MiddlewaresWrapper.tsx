import { useEffect, useState, type ReactNode } from 'react';
import { SplashPicture } from '@/components/splash/SplashPicture';
import { StartFailed } from '@/components/splash/StartFailed';
import { isPublishedBuild } from '@/config/config';
import { DynamicSplash } from '@/platform/splash';
import { useShopInfo } from '@/services/shop/useShopInfo';
import { useAppStore } from '@/stores/appStore';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { ModalNetwork } from './ModalNetwork';
import { useStart } from './useStart';

/** Holds the screens back until the shop is there, and says so when it can't be had. */
export function MiddlewaresWrapper({ children }: { children: ReactNode }) {
  const { state, isLate, isTrying, start } = useStart();
  const isOpen = state === 'open';
  const { retry } = useShopInfo();
  const isUnreached = useAppStore((state) => state.isNetworkError) || isLate;

  const hasSomethingToShow = isOpen || state === 'failed' || isUnreached;
  useEffect(() => {
    if (hasSomethingToShow) DynamicSplash.hide();
  }, [hasSomethingToShow]);

  return (
    <>
      {isOpen ? children : <MerchantSplash />}
      {state === 'failed' && (
        <StartFailed
          isTrying={isTrying}
          onRetry={start}
          onLeave={
            isPublishedBuild()
              ? undefined
              : () => useShopPreviewStore.getState().setShopPreview(null)
          }
        />
      )}
      <ModalNetwork visible={isUnreached} onRetry={isOpen ? retry : start} />
    </>
  );
}

/** Milliseconds after which a start counts as slow; a quick one shows one splash only. */
const SLOW = 600;

/** Over a longer wait the merchant's stored picture takes the place of the packaged splash. */
function MerchantSplash() {
  const [{ imageUrl, splashScreenType }] = useState(DynamicSplash.stored);
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setSlow, SLOW, true);
    return () => clearTimeout(timer);
  }, []);
  if (!isSlow) return null;
  return <SplashPicture picture={imageUrl} type={splashScreenType} onLoad={DynamicSplash.hide} />;
}
