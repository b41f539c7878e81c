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
