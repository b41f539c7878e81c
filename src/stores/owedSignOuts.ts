import { createPersistStore } from './createStore';

interface OwedSignOuts {
  /** Sign-out pages of the new customer accounts that have yet to load. Their addresses hold tokens. */
  pages: string[];
  /** That of a sign-in under way: it is owed only if the app does not get to know the customer. */
  entering?: string;
}

/** Those that may load now. */
export const dueSignOuts = ({ pages, entering }: OwedSignOuts) =>
  pages.filter((page) => page !== entering);

/** The accounts have moved since earlier versions of the app wrote some down. */
const moved = (page: string) =>
  page.replace(/\/(\d+)\/auth\/logout(?=\?)/, '/authentication/$1/logout');

/** Until such a page has loaded, the shop's accounts take the next person here for the customer before. */
export const useOwedSignOuts = createPersistStore<OwedSignOuts>(
  'owedSignOuts',
  () => ({ pages: [] }),
  {
    protect: {
      split: ({ pages }) => [{ pages: [] }, Object.fromEntries(pages.entries())],
      join: (_, pages) => ({ pages: Object.values(pages).map(moved) }),
    },
  },
);
