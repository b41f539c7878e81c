import { useMutation, useQuery } from '@tanstack/react-query';
import { useLayoutEffect, useMemo } from 'react';
import { productsQueryService } from '@/services/products/productsQueryService';
import { useAppStore } from '@/stores/appStore';
import { isPluginOn, useShopInfoStore } from '@/stores/shopInfo';
import { useWishlistStore } from '@/stores/wishlist';
import { addShopifyPrefix, cleanShopifyPrefix } from '@/utils/shopifyId';
import { mergeWishlist } from './mergeWishlist';
import { wishlistQueryService } from './wishlistQueryService';

/** Every heart uses the hook below: the answer that one of them has stored is left alone by the others. */
let storedAnswer: unknown;

/** Keeps the signed-in shopper's list on this device; changes of it go to the account. */
export function useWishlist() {
  const userId = useAppStore((state) => cleanShopifyPrefix(state.customer.id));
  const isRequireLogin = useShopInfoStore((state) =>
    isPluginOn(state.shopInfo, 'wishlist_require_login'),
  );
  const { mutate: updateWishlist } = useMutation(wishlistQueryService.updateWishlist());

  const { data: answer, isLoading: isLoadingWishlistIds } = useQuery({
    ...wishlistQueryService.getWishlist(userId),
    enabled: userId !== '',
  });
  const numbers = answer?.data.data;
  const ids = useMemo(
    () => (Array.isArray(numbers) ? numbers.map((id) => addShopifyPrefix(id)) : []),
    [numbers],
  );
  const { data: products, isLoading: isLoadingProducts } = useQuery({
    ...productsQueryService.getProductByIds({ ids }),
    enabled: ids.length > 0,
  });

  // at once, so that nobody sees the time between
  useLayoutEffect(() => {
    if (!answer || !products || storedAnswer === answer) return;
    storedAnswer = answer;
    const { wishlist: now, setWishList } = useWishlistStore.getState();
    const server = products.data.data.nodes.filter((product) => product !== null);
    setWishList(mergeWishlist({ ...answer, server, now }));
  }, [answer, products]);

  return { updateWishlist, isRequireLogin, isLoadingWishlistIds, isLoadingProducts };
}
