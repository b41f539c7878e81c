import { useIsFetching, useIsMutating } from '@tanstack/react-query';
import { cartMutationKeys, cartQueryKeys } from '@/services/cart/cartQueryService';
import { customerQueryKeys } from '@/services/customer/customerQueryService';
import { kelvoQueryKeys } from '@/services/integrations/kelvo/kelvoQueryService';
import { useAppStore } from '@/stores/appStore';

/** Until it is known who has signed in, nobody can tell whether they have a cart elsewhere. */
function useIsSigningIn() {
  const isKnown = useAppStore(({ customer }) =>
    Boolean(customer.id && customer.customerAccessToken),
  );
  const isAsked = useIsFetching({ queryKey: customerQueryKeys.base() }) > 0;
  return isAsked && !isKnown;
}

/** Whether anything about a cart is on its way, wherever in the app it began. */
export function useIsLoadingCart() {
  const isCartMutating = useIsMutating({ mutationKey: cartMutationKeys.base() }) > 0;
  const isQueryCart = useIsFetching({ queryKey: cartQueryKeys.base() }) > 0;
  const isQueryKelvo = useIsFetching({ queryKey: kelvoQueryKeys.gifts() }) > 0;
  const isSigningIn = useIsSigningIn();
  return {
    isCartMutating,
    isQueryCart,
    isQueryKelvo,
    isCartLoading: isCartMutating || isQueryCart || isQueryKelvo || isSigningIn,
  };
}
