import { navigationRef } from './navigationRef';

const frontRoute = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

/**
 * Remembers where somebody has pressed. What the answer tells is whether they are still there: a late answer
 * leads nobody away from where they have gone meanwhile.
 */
export function markPlace() {
  const place = frontRoute();
  return () => frontRoute() === place;
}

/** The same for a request that nobody needs any more once they have left: its signal ends it then. */
export function watchPlace() {
  const isStillHere = markPlace();
  const leaving = new AbortController();
  const stopWatching = navigationRef.addListener('state', () => {
    if (!isStillHere()) leaving.abort();
  });
  return { leaving, stopWatching };
}
