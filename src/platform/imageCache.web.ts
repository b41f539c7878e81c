import type { imageCache as phone } from './imageCache';

/** The browser looks after its own pictures. */
export const imageCache: typeof phone = { size: () => 0, clear: async () => {} };
