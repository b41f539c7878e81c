import { useEffect } from 'react';
import { useBlockData } from '@/components/core/engine/blockData';

/** Takes the whole block away, its heading too, when its element has nothing to show. */
export function useHideEmpty(isEmpty: boolean) {
  const { setVisibleBlock } = useBlockData();
  useEffect(() => {
    if (isEmpty) setVisibleBlock(false);
  }, [isEmpty, setVisibleBlock]);
}
