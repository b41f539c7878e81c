import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { createPersistStore } from './createStore';

/** A product as the shop's API describes it; the product screens know its further members. */
export interface WishlistProduct {
  id: string;
  title?: string | null;
}

interface WishlistState {
  /** Newest first. */
  wishlist: WishlistProduct[];
  /** What was put here before the sign-in is among what the shopper's account hears. */
  isSyncedWishlist: boolean;
  /** What was put here or taken off, by its bare id, and the shopper's account has yet to hear. */
  untold: { id: string }[];
  addWishlist(product: WishlistProduct): void;
  removeWishlist(product: WishlistProduct): void;
  setWishList(products: WishlistProduct[]): void;
  setSyncedWishlist(isSynced: boolean): void;
}

const without = (list: WishlistProduct[], { id }: WishlistProduct) => {
  const bareId = cleanShopifyPrefix(id);
  return list.filter((product) => cleanShopifyPrefix(product.id) !== bareId);
};

export const useWishlistStore = createPersistStore<WishlistState>(
  'wishlist',
  (set, get) => ({
    wishlist: [],
    isSyncedWishlist: false,
    untold: [],
    addWishlist: (product) => set({ wishlist: [product, ...without(get().wishlist, product)] }),
    removeWishlist: (product) => set({ wishlist: without(get().wishlist, product) }),
    setWishList: (wishlist) => set({ wishlist }),
    setSyncedWishlist: (isSyncedWishlist) => set({ isSyncedWishlist }),
  }),
  {
    // Prices may have changed since: without `media` a product's page asks the shop for the product.
    merge: ({ wishlist = [], ...stored }, initial) => ({
      ...initial,
      ...stored,
      wishlist: wishlist.map((product) => ({ ...product, media: undefined })),
    }),
  },
);

const known = new WeakMap<WishlistProduct[], Set<string>>();

/** The bare ids of a list. All hearts on screen ask after every change, so they are read out once. */
export function bareIdsOf(list: WishlistProduct[]) {
  const ids = known.get(list) ?? new Set(list.map(({ id }) => cleanShopifyPrefix(id)));
  known.set(list, ids);
  return ids;
}

/** Whether a product is on the wishlist, as a selector. */
export const isInWishlist =
  ({ id }: WishlistProduct) =>
  ({ wishlist }: WishlistState) =>
    bareIdsOf(wishlist).has(cleanShopifyPrefix(id));
