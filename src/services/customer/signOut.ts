import { cartQueryKeys } from '@/services/cart/cartQueryService';
import { queryClient } from '@/services/clients/queryClient';
import { clearWishlist, forgetServerWishlist } from '@/services/wishlist/clearWishlist';
import { useAppStore } from '@/stores/appStore';
import { useCartStore } from '@/stores/cart';
import { useLoyaltyStore } from '@/stores/loyalty';
import { getShopInfo, isPluginOn } from '@/stores/shopInfo';
import { useUtilsStore } from '@/stores/utilsStore';
import { useWishlistStore } from '@/stores/wishlist';
import { customerQueryService } from './customerQueryService';
import { runMutation } from './runMutation';

/** Signs the shopper out. The next one on this device finds an empty cart. */
export async function handleLogout() {
  if (useAppStore.getState().customerHeadless.id_token) {
    // Opens the accounts' own sign-out page out of sight.
    useUtilsStore.getState().setUtilsStore({ isLogoutHeadless: true });
    await runMutation(customerQueryService.customerLogoutHeadless(), undefined);
  }
  const { cartId = '', clear } = useCartStore.getState();
  clear();
  queryClient.removeQueries({ queryKey: cartQueryKeys.getCart({ cartId }) });
  useAppStore.getState().resetCustomer();

  if (isPluginOn(getShopInfo(), 'wishlist_require_login')) clearWishlist();
  forgetServerWishlist();
  useWishlistStore.getState().setSyncedWishlist(false);
  useLoyaltyStore.getState().setReferral({ action: 'clear' });
}
