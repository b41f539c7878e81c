import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useBlockData } from '@/components/core/engine/blockData';
import { appDesignQueryKeys } from '@/services/design/appDesignQueryService';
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
  const { setStyle, screenType = 'home' } = useBlockData();
  useHideEmpty(isEmpty);
  useEffect(() => {
    setStyle(hasFailed ? { display: 'none' } : undefined);
  }, [hasFailed, setStyle]);

  // Who pulls the screen down to refresh it wants to see what is missing.
  const { dataUpdatedAt } = useQuery({
    queryKey: appDesignQueryKeys.getScreens(screenType),
    queryFn: skipToken,
  });
  const refreshedAt = useRef(dataUpdatedAt);
  const tryAgain = useEffectEvent(() => {
    if (hasFailed) readAgain();
  });
  useEffect(() => {
    if (refreshedAt.current !== dataUpdatedAt) tryAgain();
    refreshedAt.current = dataUpdatedAt;
  }, [dataUpdatedAt]);
}
