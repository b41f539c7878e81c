import { StackActions } from '@react-navigation/native';
import { navigateAndSimpleReset } from '@/routing/navigate';
import { dispatchToRoot, rootStack } from '@/routing/navigationRef';
import { queryClient, switchQueries } from '@/services/clients/queryClient';
import { handleLogout } from '@/services/customer/signOut';
import { clearWishlist } from '@/services/wishlist/clearWishlist';
import { useAppDesignStore } from '@/stores/appDesign';
import { useAppStore } from '@/stores/appStore';
import { useLoyaltyStore } from '@/stores/loyalty';
import { useProductRecentlyViewedStore } from '@/stores/productRecentlyViewed';
import { useShopInfoStore } from '@/stores/shopInfo';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { useUtilsStore } from '@/stores/utilsStore';

/** Forgets all that belongs to the previewed shop. Nothing is asked for until another one opens. */
export function handleClearData() {
  void handleLogout(); // first, while the shop can still be told
  clearWishlist();
  queryClient.clear();
  switchQueries(false);
  useShopPreviewStore.getState().setShopPreview(null);
  useLoyaltyStore.getState().clear();
  useProductRecentlyViewedStore.getState().clearProduct();
  useAppStore.getState().setAppStore({
    defaultLanguage: null,
    currencyCode: null,
    countryCode: null,
    enabledLoyalty: false,
  });
  useUtilsStore.getState().setUtilsStore({ previewDataMode: '' });
  useShopInfoStore.getState().setShopInfo(undefined);
  useAppDesignStore.getState().resetAppDesign();
}

/**
 * Back to the merchant's side of the preview app; "clear" forgets the shop as well. Who was looking at unsaved
 * changes comes back to the editor, which still needs the shop and its queries.
 */
export function exitPreviewMode(option?: 'clear') {
  const isEditing = Boolean(useUtilsStore.getState().previewDataMode);
  if (option === 'clear' && !isEditing) handleClearData();
  const { routes = [], index = 0 } = rootStack() ?? {};
  if (!routes.some(({ name }) => name === 'PreviewNavigator'))
    navigateAndSimpleReset('PreviewNavigator');
  else if (index > 0) dispatchToRoot(StackActions.pop());
  if (!isEditing) switchQueries(false);
}

export const usePreviewApp = () => ({ handleClearData, exitPreviewMode });
