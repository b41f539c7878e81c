import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { productsQueryService } from '@/services/products/productsQueryService';
import { bareIdsOf, useWishlistStore, type WishlistProduct } from '@/stores/wishlist';
import { addShopifyPrefix, cleanShopifyPrefix } from '@/utils/shopifyId';

/** Sold out for now; without `media` its page asks the shop whether it is back. */
const asGone = (product: WishlistProduct) => ({
  ...product,
  availableForSale: false,
  media: undefined,
});

/**
 * A saved product is kept as it was when its heart was pressed, which may be long ago: in another language, at
 * another price. Once the wishlist opens it follows the shop. What that no longer sells stays, as sold out.
 */
export function useTodaysWishlist() {
  const { wishlist, setWishList } = useWishlistStore.getState();
  const [ids] = useState(() => [...bareIdsOf(wishlist)].filter(Boolean)); // what is saved later is of today
  const { data } = useQuery({
    ...productsQueryService.getProductByIds({ ids: ids.map((id) => addShopifyPrefix(id)) }),
    ...(ids.length === 0 && { enabled: false }),
  });
  useEffect(() => {
    if (!data) return;
    const { nodes } = data.data.data;
    const today = new Map(ids.map((id, at) => [id, nodes[at]]));
    const renewed = (product: WishlistProduct) => {
      const now = today.get(cleanShopifyPrefix(product.id));
      return now === null ? asGone(product) : (now ?? product);
    };
    setWishList(useWishlistStore.getState().wishlist.map(renewed));
  }, [data, ids, setWishList]);
}
