import { useEffect } from 'react';
import { navigationRef, rootStack } from '@/routing/navigationRef';
import { areTabsOpen } from '@/routing/side';
import { switchQueries } from '@/services/clients/queryClient';
import { isSameShop } from '@/services/shop/sameShop';
import { switchShop } from '@/services/shop/switchShop';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { useShopPreviewStore } from '@/stores/shopPreview';

/**
 * Merchants' screens ask the previewed shop before that of the admin tabs: while they are in front, no other than the
 * tabs' own may be previewed, and none without tabs.
 */
export function matchShops() {
  const shop = areTabsOpen() ? useShopAdminStore.getState().shopAdminPreview : null;
  const { shopPreview } = useShopPreviewStore.getState();
  if (shopPreview && !isSameShop(shopPreview, shop)) switchShop(null);
}

function follow() {
  const root = rootStack();
  if (root?.routes[root.index]?.name !== 'PreviewNavigator') return;
  matchShops();
  if (!areTabsOpen()) switchQueries(false);
}

/** Keeps the two shops in step, however merchants come back to their side. */
export function useMatchingShops() {
  useEffect(() => {
    follow();
    return navigationRef.addListener('state', follow);
  }, []);
}
