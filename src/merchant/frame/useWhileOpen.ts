import { useEffect, useRef } from 'react';

/** A picture may arrive when its editor has been left: the draft may be another one by then. Lets `act` run only before. */
export function useWhileOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);
  return (act: () => void) => {
    if (isOpen.current) act();
  };
}
