import { useIsMutating } from '@tanstack/react-query';
import { customerQueryKeys } from './customerQueryService';
import { useCustomerActions } from './useCustomerActions';
import { useCustomerData } from './useCustomerData';

/** The shopper's data and all that can be done with their session. */
export function useCustomer() {
  const data = useCustomerData();
  const isChanging = useIsMutating({ mutationKey: customerQueryKeys.base() }) > 0;
  return {
    ...data,
    ...useCustomerActions(),
    isLoadingCustomer: data.isFetchingCustomer || isChanging,
  };
}
