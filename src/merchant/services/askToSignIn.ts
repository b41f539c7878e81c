import NiceModal from '@ebay/nice-modal-react';
import { useEffect } from 'react';
import { MODAL_IDS } from '@/config/modalIds';
import { areTabsOpen } from '@/routing/side';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { useShopPreviewStore, type PreviewShop } from '@/stores/shopPreview';

let held = 0;
let waiting: (() => void) | undefined;

/** Offers the sign-in to a shop. Whoever works on that shop already comes back to their work. */
export function askToSignIn(shopifyDomain?: string | null) {
  const ask = () => {
    const { shopAdminPreview } = useShopAdminStore.getState();
    const isWorking = areTabsOpen() && shopAdminPreview?.shopDomain === shopifyDomain;
    const navigateScreen = isWorking ? 'DashboardScreen' : undefined;
    void NiceModal.show(MODAL_IDS.PreviewLoginSheet, { shopifyDomain, navigateScreen });
  };
  // whatever has just failed for want of it may open a sheet first, to tell what that means
  setTimeout(() => {
    if (held > 0) waiting = ask;
    else ask();
  });
}

/**
 * For a sheet that must not be lost: the sign-in closes all sheets, so it waits until this one is done with. That
 * tells the function which comes back.
 */
export function holdSignIn() {
  held += 1;
  return () => {
    held -= 1;
    if (held > 0) return;
    waiting?.();
    waiting = undefined;
  };
}

/** Completes once the merchant has signed in to a shop anew, at once or later. */
export function signInAnew({ shopDomain }: PreviewShop) {
  askToSignIn(shopDomain);
  const tokenIn = ({ previewList }: { previewList: PreviewShop[] }) =>
    previewList.find((shop) => shop.shopDomain === shopDomain)?.accessToken;
  return new Promise<void>((done) => {
    const stop = useShopPreviewStore.subscribe((state, before) => {
      if (!tokenIn(state) || tokenIn(state) === tokenIn(before)) return;
      stop();
      done();
    });
  });
}

/** For a sheet with a form. */
export const useFormBeforeSignIn = () => useEffect(holdSignIn, []);
