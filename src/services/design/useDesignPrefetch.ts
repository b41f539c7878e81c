import { useQueries } from '@tanstack/react-query';
import { useEffect } from 'react';
import { listScreen, useAppDesignStore } from '@/stores/appDesign';
import { useShopInfoStore } from '@/stores/shopInfo';
import { appDesignQueryService } from './appDesignQueryService';

/**
 * Fetches the whole design when the stored one is out of date. Its time stamp is kept only when every
 * part is in; until then the next start asks again.
 */
export function useDesignPrefetch() {
  const cache = useShopInfoStore((state) => state.shopInfo?.cache);
  const enabled = cache?.use_ls === false;
  const isComplete = useQueries({
    queries: [
      ...listScreen.map((type) => ({ ...appDesignQueryService.getScreens(type), enabled })),
      { ...appDesignQueryService.getBranding(), enabled },
      { ...appDesignQueryService.getNavigation(), enabled },
    ],
    combine: (parts) => parts.every(({ isSuccess }) => isSuccess),
  });
  const timestamp = enabled && isComplete ? cache.timestamp : null;
  useEffect(() => {
    if (timestamp !== null) useAppDesignStore.getState().updateTimestamp(timestamp);
  }, [timestamp]);
}
