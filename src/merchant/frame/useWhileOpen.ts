import { useIsOpen } from '@/utils/useIsOpen';

/**
 * An answer may come when its screen has been left: a picture would land in another draft, a merchant be called
 * back. Lets `act` run only before.
 */
export function useWhileOpen() {
  const isOpen = useIsOpen();
  return (act: () => void) => {
    if (isOpen.current) act();
  };
}
