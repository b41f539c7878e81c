import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useListMeta } from '@/services/products/listInFront';
import { productsQueryService } from '@/services/products/productsQueryService';
import type { Product } from '@/services/products/types';
import { useInSlices } from '@/utils/useInSlices';
import { usePaging } from '@/utils/usePaging';
import { collectionsQueryService } from './collectionsQueryService';
import type { Collection } from './types';

interface CollectionsParams {
  /** One collection, by bare id, global id or handle: its products are listed. */
  id?: string | number;
  /** These collections alone. */
  ids?: (string | number)[];
  /** Collections or products a page. */
  limit?: number;
  /** Of the products. */
  sortKey?: string;
  reverse?: boolean;
  enabled?: boolean;
}

/** Stand for what is still loading; lists draw them as skeletons. */
const placeholders = <Record>(count: number) => Array.from({ length: count }, () => ({}) as Record);
const isThere = <Record>(entry: Record | null | undefined): entry is Record => Boolean(entry);

/** The shop's collections, some chosen ones, or the products of one. */
export function useCollections({
  id,
  ids,
  limit,
  sortKey,
  reverse,
  enabled = true,
}: CollectionsParams = {}) {
  const chosen = useQuery({
    ...collectionsQueryService.getCollectionByIds({ ids: ids ?? [] }),
    enabled: Boolean(ids?.length),
  });
  const all = useInfiniteQuery({
    ...collectionsQueryService.getCollections({ limit }),
    enabled: enabled && !ids && !id,
  });
  const list = useInfiniteQuery({
    ...productsQueryService.getProducts({
      limit,
      collectionId: id,
      reverse: reverse ?? null,
      sortKey: sortKey ?? null,
    }),
    enabled: enabled && !ids && Boolean(id),
    meta: useListMeta(),
  });

  const isChosen = ids !== undefined;
  const shelves = isChosen ? chosen : all;
  const collections = useMemo(() => {
    // the whole list may be known from elsewhere
    const found = isChosen
      ? chosen.data?.data.data.nodes
      : all.data?.pages.flatMap(({ data }) => data.data.collections.nodes);
    return found?.filter(isThere) ?? placeholders<Collection>(ids?.length || 8);
  }, [isChosen, chosen.data, all.data, ids?.length]);
  const products = useMemo(
    () =>
      list.data?.pages.flatMap(
        ({ data }) => data.data.collection?.products.nodes.filter(isThere) ?? [],
      ) ?? placeholders<Product>(limit ?? 0),
    [list.data, limit],
  );

  const answer = {
    collections,
    collection: list.data?.pages[0]?.data.data.collection ?? undefined,
    products,

    isFetchedCollections: all.isFetched,
    isLoadingCollections: all.isLoading || chosen.isLoading,
    isFetchingCollections: all.isFetching || chosen.isFetching,
    /** None yet, and a read of them has failed; it may be under way again. */
    hasFailedCollections: shelves.data === undefined && shelves.errorUpdatedAt > 0,

    isLoadingProducts: list.isLoading,
    hasNextPageProducts: list.hasNextPage,
    /** A first page has arrived, be it an empty one. */
    hasProducts: list.data !== undefined,
    /** No first page yet, and a read of it has failed; it may be under way again. */
    hasFailedProducts: list.data === undefined && list.errorUpdatedAt > 0,
  };
  return {
    ...useInSlices(answer),
    pagingCollections: usePaging(all, collections.length),
    pagingProducts: usePaging(list, products.length),
    refetchCollections: shelves.refetch,
    refetchProducts: list.refetch,
  };
}
