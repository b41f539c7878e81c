import { useEffect, useEffectEvent, useRef } from 'react';
import { useBlockData } from '@/components/core/engine/blockData';
import { useDesignReadAt } from '@/services/design/useDesignReadAt';
import { useHideEmpty } from './useHideEmpty';

interface Content {
  /** There is nothing to show, and there won't be. */
  isEmpty: boolean;
  /** It could not be read yet. */
  hasFailed: boolean;
  readAgain: () => void;
}

/** A block without content goes. One whose content could not be read takes no room until it comes. */
export function useHiding({ isEmpty, hasFailed, readAgain }: Content) {
  const { setStyle, screenType } = useBlockData();
  useHideEmpty(isEmpty);
  useEffect(() => {
    setStyle(hasFailed ? { display: 'none' } : undefined);
  }, [hasFailed, setStyle]);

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
