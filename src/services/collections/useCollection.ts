import { useCollections } from './useCollections';

const PAGE = 20;

/** The products of one collection, page by page. Whoever names the same collection shares the list. */
export function useCollection(collectionId?: string) {
  const list = useCollections({
    id: collectionId,
    limit: PAGE,
    enabled: Boolean(collectionId),
  });
  const isThere = Boolean(collectionId) && list.hasProducts;
  return {
    collection: isThere ? list.collection : undefined,
    /** Absent until the first page has come; empty for a collection that the shop doesn't have. */
    products: isThere ? list.products : undefined,
    isLoading: list.isLoadingProducts,
    hasNextPage: list.hasNextPageProducts,
    paging: list.pagingProducts,
    hasFailed: list.hasFailedProducts,
    readAgain: () => list.refetchProducts(),
  };
}
