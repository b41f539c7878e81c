import type { errorService as phone } from './errorService';

/** No report ever leaves a device, so a browser need not load the service's client at all. */
export const errorService: typeof phone = {
  start: () => undefined,
  report: () => {},
  setTag: () => {},
  routingInstrumentation: { registerNavigationContainer: () => {} },
};
