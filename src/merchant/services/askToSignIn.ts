import NiceModal from '@ebay/nice-modal-react';
import { MODAL_IDS } from '@/config/modalIds';
import { areTabsOpen } from '@/routing/side';
import { useShopAdminStore } from '@/stores/shopAdmin';

/** Offers the sign-in to a shop. Whoever works on that shop already comes back to their work. */
export function askToSignIn(shopifyDomain?: string | null) {
  const { shopAdminPreview } = useShopAdminStore.getState();
  const isWorking = areTabsOpen() && shopAdminPreview?.shopDomain === shopifyDomain;
  const navigateScreen = isWorking ? 'DashboardScreen' : undefined;
  void NiceModal.show(MODAL_IDS.PreviewLoginSheet, { shopifyDomain, navigateScreen });
}
