import { markPlace } from '@/routing/markPlace';
import { useIsOpen } from '@/utils/useIsOpen';

/** As `markPlace`, for buttons that may stand in a sheet, which has no route of its own. */
export function useMark() {
  const isOpen = useIsOpen();
  return () => {
    const isStillHere = markPlace();
    return () => isOpen.current && isStillHere();
  };
}
