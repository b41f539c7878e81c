import { useEffect, useState } from 'react';

/** Stays true for so many milliseconds after `isShown` has become false, for the way out. */
export function useLingering(isShown: boolean, time: number) {
  const [isThere, setThere] = useState(isShown);
  if (isShown && !isThere) setThere(true);
  useEffect(() => {
    if (isShown || !isThere) return undefined;
    const timer = setTimeout(() => setThere(false), time);
    return () => clearTimeout(timer);
  }, [isShown, isThere, time]);
  return isThere;
}
