import { useIsFetching, useIsMutating } from '@tanstack/react-query';
import { cartMutationKeys, cartQueryKeys } from '@/services/cart/cartQueryService';
import { kelvoQueryKeys } from '@/services/integrations/kelvo/kelvoQueryService';

/** Whether anything about a cart is on its way, wherever in the app it began. */
export function useIsLoadingCart() {
  const isCartMutating = useIsMutating({ mutationKey: cartMutationKeys.base() }) > 0;
  const isQueryCart = useIsFetching({ queryKey: cartQueryKeys.base() }) > 0;
  const isQueryKelvo = useIsFetching({ queryKey: kelvoQueryKeys.base() }) > 0;
  return {
    isCartMutating,
    isQueryCart,
    isQueryKelvo,
    isCartLoading: isCartMutating || isQueryCart || isQueryKelvo,
  };
}
