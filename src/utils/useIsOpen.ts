import { useEffect, useRef } from 'react';

/**
 * Whether a form or sheet is still on the screen when its answer arrives. Who has closed it is sent nowhere. A
 * managed modal tells `isVisible`: it is there for a while after it was closed.
 */
export function useIsOpen(isVisible = true) {
  const isOpen = useRef(isVisible); // not only from the effect on: a finger may be quicker
  useEffect(() => {
    isOpen.current = isVisible;
    return () => {
      isOpen.current = false;
    };
  }, [isVisible]);
  return isOpen;
}
