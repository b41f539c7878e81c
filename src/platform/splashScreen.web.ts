import type { splashScreen as phone } from './splashScreen';

/** The page brings its splash along; it lies over whatever the app draws. */
export const splashScreen: typeof phone = {
  keep: () => undefined,
  hide: () => void document.getElementById('splash')?.remove(),
};
