import { useIsMutating } from '@tanstack/react-query';
import { useAppStore } from '@/stores/appStore';
import { addressesOf, readAddressBook } from './addressBook';
import { addressQueryKeys } from './addressQueryService';

/** The customer's addresses, and whether one is being changed. */
export function useAddress() {
  const customer = useAppStore((state) => state.customer);
  return {
    addresses: addressesOf(customer),
    defaultId: readAddressBook(customer).defaultAddress?.id,
    isLoadingAddress: useIsMutating({ mutationKey: addressQueryKeys.base() }) > 0,
  };
}
