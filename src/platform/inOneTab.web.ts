import type { inOneTab as phone } from './inOneTab';

/** Pages that did not come by a secure line have no locks. */
const locks = (navigator as Partial<Navigator>).locks;

export const inOneTab: typeof phone = async (name, work) =>
  locks ? locks.request(name, work) : work();
