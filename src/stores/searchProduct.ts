import { createPersistStore } from './createStore';

interface SearchProductState {
  /** What the shopper searched for, the latest first. */
  searchList: string[];
  addSearchProduct(text: string): void;
  removeSearchProduct(text: string): void;
}

const REMEMBERED = 5;
const without = (list: string[], text: string) => list.filter((known) => known !== text);

export const useSearchProductStore = createPersistStore<SearchProductState>(
  'searchProducts',
  (set) => ({
    searchList: [],
    addSearchProduct: (text) =>
      set(({ searchList }) => ({
        searchList: [text, ...without(searchList, text)].slice(0, REMEMBERED),
      })),
    removeSearchProduct: (text) =>
      set(({ searchList }) => ({ searchList: without(searchList, text) })),
  }),
);
