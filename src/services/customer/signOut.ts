import { cartQueryKeys } from '@/services/cart/cartQueryService';
import { queryClient } from '@/services/clients/queryClient';
import { runMutation } from '@/services/clients/runMutation';
import { clearWishlist, forgetServerWishlist } from '@/services/wishlist/clearWishlist';
import { useAppStore } from '@/stores/appStore';
import { useCartStore } from '@/stores/cart';
import { useLoyaltyStore } from '@/stores/loyalty';
import { getShopInfo, isPluginOn } from '@/stores/shopInfo';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { useUtilsStore } from '@/stores/utilsStore';
import { useWishlistStore } from '@/stores/wishlist';
import { customerQueryService } from './customerQueryService';

/** Ends the session at the shop's new customer accounts too. */
async function endAccountSession() {
  const { id_token } = useAppStore.getState().customerHeadless;
  const shopifyDomain = useShopPreviewStore.getState().shopPreview?.shopDomain ?? '';
  if (!id_token) return;
  // Opens their sign-out page out of sight, which takes the token from the store at once.
  useUtilsStore.getState().setUtilsStore({ isLogoutHeadless: true });
  await runMutation(customerQueryService.customerLogoutHeadless(), { id_token, shopifyDomain });
}

/** Signs the shopper out, here at once. The next one on this device finds an empty cart. */
export async function handleLogout() {
  const ending = endAccountSession();

  const { cartId = '', clear } = useCartStore.getState();
  clear();
  queryClient.removeQueries({ queryKey: cartQueryKeys.getCart({ cartId }) });
  useAppStore.getState().resetCustomer();

  if (isPluginOn(getShopInfo(), 'wishlist_require_login')) clearWishlist();
  forgetServerWishlist();
  useWishlistStore.getState().setSyncedWishlist(false);
  useLoyaltyStore.getState().setReferral({ action: 'clear' });
  await ending;
}
