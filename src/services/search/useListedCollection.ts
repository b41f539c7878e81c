import { useQuery, type Query } from '@tanstack/react-query';
import { useParams } from '@/routing/useParams';
import { FailedRead } from '@/services/clients/answer';
import { collectionsQueryService } from '@/services/collections/collectionsQueryService';
import { isNumber } from '@/utils/isNumber';
import { addShopifyPrefix } from '@/utils/shopifyId';

/**
 * A list that failed is asked for again by who opens it anew. What one screen is made of, which comes within
 * moments, does not ask for itself.
 */
export const whenOpenedAnew = {
  retryOnMount: ({ state }: Pick<Query, 'state'>) => Date.now() - state.errorUpdatedAt > 1000,
};

/** A collection that was picked on an open list has an id, whatever the list was opened with. */
const isHandle = (id: string, type?: string) =>
  !id.startsWith('gid:') && (type === 'handle' || !isNumber(id));

/** The collection that the list's route names, if it names one. */
export function useListedCollection() {
  const { collectionId, collectionIdType } = useParams('ProductsScreen');
  const id = String(collectionId ?? '');
  const isNamedByHandle = isHandle(id, collectionIdType);
  const { data, error, isError, isFetching, refetch } = useQuery({
    ...collectionsQueryService.getCollectionDetail(
      isNamedByHandle ? id : addShopifyPrefix(id, { type: 'collection' }),
    ),
    ...whenOpenedAnew,
    enabled: id !== '',
  });
  const collectionDetail = data?.data.data ?? undefined;
  const isUnknown = data
    ? !collectionDetail
    : error instanceof FailedRead && error.answer.status === 404;
  return {
    isNamedByHandle: id !== '' && isNamedByHandle,
    collectionDetail,
    isFetchingCollection: isFetching,
    /** The shop has no such collection. */
    isUnknown,
    hasFailedCollection: isError && !isUnknown,
    refetchCollection: refetch,
  };
}
