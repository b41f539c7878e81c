import { useUtilsStore } from './utilsStore';

const signOutsNow = () => useUtilsStore.getState().signOuts;

/**
 * Remembers whose turn it is on this phone. What the returned function tells is whether nobody has signed out or left
 * the shop since: what was begun for one shopper, also for a guest, is not the next one's.
 */
export function markSession() {
  const signOuts = signOutsNow();
  return () => signOutsNow() === signOuts;
}
