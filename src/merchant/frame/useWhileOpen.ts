import { useEffect, useRef } from 'react';

/**
 * An answer may come when its screen has been left: a picture would land in another draft, a merchant be called
 * back. Lets `act` run only before.
 */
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
