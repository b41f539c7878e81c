import { notifyManager, useIsFetching, useQueryClient } from '@tanstack/react-query';
import type { AxiosResponse } from 'axios';
import { useCallback, useSyncExternalStore } from 'react';
import type { ProxyBody } from '@/services/clients/integrationProxyClient';
import { kelvoQueryKeys, type KelvoGiftResult } from './kelvoQueryService';

type Answer = AxiosResponse<ProxyBody<KelvoGiftResult | null>>;

/**
 * What the gift app has last answered for the shopper's cart. The cart's own watcher asks; while it does,
 * the answer to the cart before stays.
 */
export function useGiftAnswer() {
  const cache = useQueryClient().getQueryCache();
  const subscribe = useCallback(
    (change: () => void) => cache.subscribe(notifyManager.batchCalls(change)),
    [cache],
  );
  const latest = useSyncExternalStore(subscribe, () => {
    const answered = cache
      .findAll({ queryKey: kelvoQueryKeys.gifts() })
      .filter(({ state }) => state.data)
      .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt);
    const current = answered.find((query) => query.isActive()) ?? answered[0];
    return current?.state.data as Answer | undefined;
  });
  const isFetching = useIsFetching({ queryKey: kelvoQueryKeys.gifts() }) > 0;
  return { answer: latest?.data.data ?? undefined, isFirst: !latest && isFetching };
}
