import { infiniteQueryOptions, keepPreviousData, queryOptions } from '@tanstack/react-query';
import { read, readGraphQL } from '@/services/clients/answer';
import { nextCursor } from '@/services/products/productsQueryService';
import * as api from './collectionApi';
import type { CollectionQueryParams } from './types';

export const collectionsQueryKeys = {
  base: () => ['collections'] as const,
  getCollections: (params: CollectionQueryParams) => ['collections', { ...params }] as const,
  getCollectionByIds: ({ ids }: { ids: (string | number)[] }) =>
    ['collections', 'collection_by_ids', { ...ids }] as const,
  getCollectionDetail: (idOrHandle: string) =>
    ['collections', 'collection_detail', idOrHandle] as const,
};

export const collectionsQueryService = {
  getCollections: (params: CollectionQueryParams) =>
    infiniteQueryOptions({
      queryKey: collectionsQueryKeys.getCollections(params),
      queryFn: ({ pageParam }) =>
        readGraphQL(api.getCollections({ ...params, endCursor: pageParam })),
      initialPageParam: '',
      getNextPageParam: ({ data: { data } }) => nextCursor(data.collections.pageInfo),
      placeholderData: keepPreviousData,
    }),
  getCollectionByIds: (params: { ids: (string | number)[] }) =>
    queryOptions({
      queryKey: collectionsQueryKeys.getCollectionByIds(params),
      queryFn: () => readGraphQL(api.getCollectionByIds(params)),
    }),
  getCollectionDetail: (idOrHandle: string) =>
    queryOptions({
      queryKey: collectionsQueryKeys.getCollectionDetail(idOrHandle),
      queryFn: () => read(api.getCollectionDetail(idOrHandle)),
    }),
};
