import { lazyElement } from '@/components/core/engine/lazyElement';
import type { RendererTable } from '@/components/core/engine/registry';

export const WishlistElementsList: RendererTable = {
  wishlist: lazyElement(() => import('./Wishlist')),
  wishlist_empty: lazyElement(() => import('./WishlistEmpty')),
};
