import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { FailedRead } from '@/services/clients/answer';
import { productsQueryService } from '@/services/products/productsQueryService';
import { useAppStore } from '@/stores/appStore';
import { addShopifyPrefix, cleanShopifyPrefix } from '@/utils/shopifyId';
import { wishlistQueryService } from './wishlistQueryService';

/** A server may refuse customers of whom it has no list yet. A busy one does not, nor a web page in its place. */
const isRefusal = (error: unknown) => {
  if (!(error instanceof FailedRead)) return false;
  const { data, status } = error.answer;
  return typeof data !== 'string' && status !== 429 && Number(status ?? 500) < 500;
};

/** The list of the signed-in shopper's account. What people see is this device's own, which the watcher joins to it. */
export function useWishlist() {
  const userId = useAppStore((state) => cleanShopifyPrefix(state.customer.id));
  const list = useQuery({ ...wishlistQueryService.getWishlist(userId), enabled: userId !== '' });
  const numbers = list.data?.data.data;
  const ids = useMemo(
    () => (Array.isArray(numbers) ? numbers.map((id) => addShopifyPrefix(id)) : undefined),
    [numbers],
  );
  const products = useQuery({
    ...productsQueryService.getProductByIds({ ids: ids ?? [] }),
    enabled: Boolean(ids?.length),
  });
  return {
    answer: list.data,
    /** Those on the list; none as long as they are not known, or asked for anew. */
    products:
      ids?.length === 0 ? [] : products.isFetching ? undefined : products.data?.data.data.nodes,
    isLoadingWishlistIds: list.isLoading,
    isLoadingProducts: products.isLoading,
    hasFailed: list.isError || products.isError,
    isRefused: isRefusal(list.error),
    retry: () => void (list.isError ? list : products).refetch(),
  };
}
