import { queryClient } from '@/services/clients/queryClient';
import { useWishlistStore } from '@/stores/wishlist';
import { wishlistQueryKeys } from './wishlistQueryService';

/** Empties the wishlist of this device; the account's own is fetched again when it is next wanted. */
export function clearWishlist() {
  useWishlistStore.getState().setWishList([]);
  void queryClient.invalidateQueries({ queryKey: wishlistQueryKeys.base() });
}
