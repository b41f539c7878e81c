import type { hiddenPage as phone } from './hiddenPage';

/** Nothing in it can be reached with the keyboard; its scripts run as ever. */
export const hiddenPage: typeof phone = { display: 'none' };
