import { createPersistStore } from './createStore';

interface ProductRecentlyViewedState {
  /** Global ids, the latest first. */
  productList: string[];
  addProduct(id: string): void;
  clearProduct(): void;
}

const REMEMBERED = 8;

export const useProductRecentlyViewedStore = createPersistStore<ProductRecentlyViewedState>(
  'productRecentlyViewed',
  (set) => ({
    productList: [],
    addProduct: (id) =>
      set(({ productList }) => ({
        productList: [id, ...productList.filter((known) => known !== id)].slice(0, REMEMBERED),
      })),
    clearProduct: () => set({ productList: [] }),
  }),
);
