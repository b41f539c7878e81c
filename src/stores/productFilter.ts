import { createStore } from './createStore';

/** By facet: the chosen values in the order chosen, or the two ends of a price range. */
export type SearchFilters = Record<string, (string | number)[] | undefined>;

interface Choices {
  filters: SearchFilters;
  tempFilters: SearchFilters;
}

interface ProductFilterState {
  /** The list that the choices here are for: the one in front. */
  list?: string;
  /** The choices for lists that others have covered. */
  covered: Record<string, Choices>;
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
  /** Lets that list have the choices; one that comes back finds its own again. */
  enterList(list: string): void;
  leaveList(list: string): void;
}

const none = (): Choices => ({ filters: {}, tempFilters: {} });

/** What shoppers narrow a list by in shops with a search app. */
export const useProductFilterStore = createStore<ProductFilterState>((set, get) => ({
  ...none(),
  covered: {},
  setProductFilters: (filters) => set({ filters }),
  setProductTempFilters: (partial) => set({ tempFilters: { ...get().tempFilters, ...partial } }),
  clearFilters: () => set({ filters: {} }),
  clearTempFilters: () => set({ tempFilters: {} }),
  enterList: (list) =>
    set(({ list: before, filters, tempFilters, covered }) => {
      if (list === before) return {};
      const { [list]: own = none(), ...others } = covered;
      return {
        ...own,
        list,
        covered: before ? { ...others, [before]: { filters, tempFilters } } : others,
      };
    }),
  leaveList: (list) =>
    set(({ list: front, covered }) => ({
      covered: Object.fromEntries(Object.entries(covered).filter(([key]) => key !== list)),
      ...(list === front && none()), // it stays in front until another one enters
    })),
}));
