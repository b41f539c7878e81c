import NiceModal from '@ebay/nice-modal-react';
import { useEffect } from 'react';
import { MODAL_IDS } from '@/config/modalIds';
import { areTabsOpen } from '@/routing/side';
import { useShopAdminStore } from '@/stores/shopAdmin';

let openForms = 0;
let afterForms: (() => void) | undefined;

/** Offers the sign-in to a shop. Whoever works on that shop already comes back to their work. */
export function askToSignIn(shopifyDomain?: string | null) {
  if (openForms > 0) {
    afterForms = () => askToSignIn(shopifyDomain);
    return;
  }
  const { shopAdminPreview } = useShopAdminStore.getState();
  const isWorking = areTabsOpen() && shopAdminPreview?.shopDomain === shopifyDomain;
  const navigateScreen = isWorking ? 'DashboardScreen' : undefined;
  void NiceModal.show(MODAL_IDS.PreviewLoginSheet, { shopifyDomain, navigateScreen });
}

/** For a sheet with a form: the sign-in closes all sheets, so it waits until this one is done with. */
export function useFormBeforeSignIn() {
  useEffect(() => {
    openForms += 1;
    return () => {
      openForms -= 1;
      if (openForms > 0) return;
      const ask = afterForms;
      afterForms = undefined;
      ask?.();
    };
  }, []);
}
