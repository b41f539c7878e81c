import { useInfiniteQuery } from '@tanstack/react-query';
import { collectionsQueryService } from './collectionsQueryService';
import type { Collection } from './types';

/** Shopify gives no more at once, and nobody picks from a longer list. */
const MOST = 250;

/** The collections to choose a list from; asked for when somebody is about to. */
export function useAllCollections(enabled: boolean) {
  const { data, isError, refetch } = useInfiniteQuery({
    ...collectionsQueryService.getCollections({ limit: MOST }),
    enabled,
    select: ({ pages }) =>
      pages.flatMap(({ data: page }) =>
        page.data.collections.nodes.filter((each): each is Collection => Boolean(each)),
      ),
  });
  return { collections: data, hasFailed: isError && !data, retry: () => void refetch() };
}
