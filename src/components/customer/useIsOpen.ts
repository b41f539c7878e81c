import { useEffect, useRef } from 'react';

/** Whether the form is still on the screen when its answer arrives. Who has closed it is sent nowhere. */
export function useIsOpen() {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
}
