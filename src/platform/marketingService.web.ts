import type { marketingService as phone } from './marketingService';

/** The service knows phones alone. */
export const marketingService: typeof phone = {
  initialize: async () => undefined,
  identify: async () => undefined,
  show: async () => false,
};
