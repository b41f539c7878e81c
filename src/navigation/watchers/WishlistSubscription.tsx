import { useEffect, useEffectEvent } from 'react';
import { useWishlist } from '@/services/wishlist/useWishlist';
import { getCustomer, useAppStore } from '@/stores/appStore';
import { bareIdsOf, useWishlistStore } from '@/stores/wishlist';
import { cleanShopifyPrefix } from '@/utils/shopifyId';

/** Takes what a guest has put on the wishlist into their account. What fails is tried at the next start. */
export function WishlistSubscription() {
  const { updateWishlist } = useWishlist();
  const userId = useAppStore((state) => cleanShopifyPrefix(state.customer.id));
  const isSynced = useWishlistStore((state) => state.isSyncedWishlist);

  const upload = useEffectEvent(() => {
    const { wishlist, setSyncedWishlist } = useWishlistStore.getState();
    const product_ids = [...bareIdsOf(wishlist)].filter(Boolean);
    if (product_ids.length === 0) return;
    const onSuccess: NonNullable<Parameters<typeof updateWishlist>[1]>['onSuccess'] = (answer) => {
      // Somebody else may have signed in by now, whose own products are still to go.
      const isSame = cleanShopifyPrefix(getCustomer().id) === userId;
      if (answer.data?.status && isSame) setSyncedWishlist(true);
    };
    updateWishlist({ product_ids, userId, type: 'add' }, { onSuccess });
  });
  useEffect(() => {
    if (userId && !isSynced) upload();
  }, [userId, isSynced]);
  return null;
}
