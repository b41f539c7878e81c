import { runMutation } from '@/services/clients/runMutation';
import { clearWishlist } from '@/services/wishlist/clearWishlist';
import { useAppStore } from '@/stores/appStore';
import { getShopInfo, isPluginOn } from '@/stores/shopInfo';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { useUtilsStore } from '@/stores/utilsStore';
import { useWishlistStore } from '@/stores/wishlist';
import { customerQueryService } from './customerQueryService';
import { forgetShopper } from './forgetShopper';

/** Ends the session at the shop's new customer accounts too. Nobody waits for it. */
function endAccountSession() {
  const { id_token } = useAppStore.getState().customerHeadless;
  const shopifyDomain = useShopPreviewStore.getState().shopPreview?.shopDomain ?? '';
  if (!id_token) return;
  // Opens their sign-out page out of sight, which takes the token from the store at once.
  useUtilsStore.getState().setUtilsStore({ isLogoutHeadless: true });
  void runMutation(customerQueryService.customerLogoutHeadless(), { id_token, shopifyDomain });
}

/** Signs the shopper out, here at once. The next one on this device finds an empty cart. */
export async function handleLogout() {
  endAccountSession();
  forgetShopper();
  if (isPluginOn(getShopInfo(), 'wishlist_require_login')) clearWishlist();
  useWishlistStore.getState().setSyncedWishlist(false);
}
