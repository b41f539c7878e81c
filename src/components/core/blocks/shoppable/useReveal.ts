import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** Milliseconds without a delay in the design: as soon as the video is in view. */
const AT_ONCE = 4;

/**
 * Shows something once it has been in view for so long; a person may do so earlier, and hide it again.
 * What was in view for a while already needs only the rest, in whole seconds.
 */
export function useReveal(isActive: boolean, delay?: number | string) {
  const [isShown, setShown] = useState(false);
  const rest = useRef(Number(delay) || AT_ONCE);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const wait = useEffectEvent(() => {
    if (!isShown) timer.current = setTimeout(() => setShown(true), rest.current);
  });
  useEffect(() => {
    if (!isActive) return undefined;
    const since = Date.now();
    wait();
    return () => {
      clearTimeout(timer.current);
      rest.current -= Math.floor((Date.now() - since) / 1000) * 1000;
    };
  }, [isActive]);

  const toggle = () => {
    clearTimeout(timer.current);
    setShown(!isShown);
  };
  return { isShown, toggle };
}
