import type { launchLinks as phone } from './launchLinks';

/**
 * In a browser the page has its address, and the navigation follows that. Only an invitation is told: the navigation
 * takes it out of the address, so it is read from where the page was opened.
 */
export const launchLinks: typeof phone = {
  first: async () => {
    const [page] = performance.getEntriesByType('navigation');
    const invitation = /[?&](vellmark_ref=[^&#]+)/.exec(page?.name ?? '')?.[1];
    return invitation ? `quenlo://vellmark_ref?${invitation}` : null;
  },
  watch: () => () => {},
  endWindow: () => {},
};
