import type { launchLinks as phone } from './launchLinks';

/** In a browser the page has its address, and the navigation follows that. */
export const launchLinks: typeof phone = {
  first: async () => null,
  watch: () => () => {},
};
