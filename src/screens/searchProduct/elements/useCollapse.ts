import { useLayoutEffect } from 'react';
import { useBlockData } from '@/components/core/engine/blockData';

/** Takes the block's room and its heading away for as long as there is nothing to show in it. */
export function useCollapse(isEmpty: boolean) {
  const { setStyle } = useBlockData();
  useLayoutEffect(() => {
    setStyle(isEmpty ? { display: 'none' } : undefined);
  }, [isEmpty, setStyle]);
}
