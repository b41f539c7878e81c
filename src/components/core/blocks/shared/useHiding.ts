import { useEffect, useEffectEvent, useRef } from 'react';
import { useBlockData } from '@/components/core/engine/blockData';
import { useDesignReadAt } from '@/services/design/useDesignReadAt';
import { useHideEmpty } from './useHideEmpty';

interface Content {
  /** There is nothing to show, and there won't be. */
  isEmpty: boolean;
  /** There is nothing yet: a sale may fill a collection at any time. */
  isUnfilled?: boolean;
  /** It could not be read yet. */
  hasFailed: boolean;
  readAgain: () => void;
}

/** A block without content goes. One whose content may still come, or could not be read, takes no room until then. */
export function useHiding({ isEmpty, isUnfilled = false, hasFailed, readAgain }: Content) {
  const { setStyle, screenType } = useBlockData();
  useHideEmpty(isEmpty);
  const isWaiting = isUnfilled || hasFailed;
  useEffect(() => {
    setStyle(isWaiting ? { display: 'none' } : undefined);
  }, [isWaiting, setStyle]);

  const readAt = useDesignReadAt(screenType);
  const refreshedAt = useRef(readAt);
  const tryAgain = useEffectEvent(() => {
    if (hasFailed) readAgain();
  });
  useEffect(() => {
    if (refreshedAt.current !== readAt) tryAgain();
    refreshedAt.current = readAt;
  }, [readAt]);
}
