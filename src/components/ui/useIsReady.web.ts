import { useEffect, useState } from 'react';
import type { useIsReady as phone } from './useIsReady';

/** Screens change without a transition in a browser: only the first frame comes before the heavy work. */
export const useIsReady: typeof phone = () => {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true));
    return () => clearTimeout(timer);
  }, []);
  return isReady;
};
