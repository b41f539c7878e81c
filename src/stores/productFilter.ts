import { createStore } from './createStore';

/** By facet: the chosen values in the order chosen, or the two ends of a price range. */
export type SearchFilters = Record<string, (string | number)[] | undefined>;

interface ProductFilterState {
  /** What the product list is narrowed by. */
  filters: SearchFilters;
  /** What is being chosen; it counts once it is applied. */
  tempFilters: SearchFilters;
  /** Replaces the applied choices. */
  setProductFilters(filters: SearchFilters): void;
  /** Lays these facets over the others being chosen. */
  setProductTempFilters(partial: SearchFilters): void;
  clearFilters(): void;
  clearTempFilters(): void;
}

/** What shoppers narrow a list by in shops with a search app. All product lists share it. */
export const useProductFilterStore = createStore<ProductFilterState>((set, get) => ({
  filters: {},
  tempFilters: {},
  setProductFilters: (filters) => set({ filters }),
  setProductTempFilters: (partial) => set({ tempFilters: { ...get().tempFilters, ...partial } }),
  clearFilters: () => set({ filters: {} }),
  clearTempFilters: () => set({ tempFilters: {} }),
}));
