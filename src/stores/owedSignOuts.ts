import { createPersistStore } from './createStore';

interface OwedSignOuts {
  /** Sign-out pages of the new customer accounts that have yet to load. Their addresses hold tokens. */
  pages: string[];
}

/** Until such a page has loaded, the shop's accounts take the next person here for the customer before. */
export const useOwedSignOuts = createPersistStore<OwedSignOuts>(
  'owedSignOuts',
  () => ({ pages: [] }),
  {
    protect: {
      split: ({ pages }) => [{ pages: [] }, Object.fromEntries(pages.entries())],
      join: (_, pages) => ({ pages: Object.values(pages) }),
    },
  },
);
