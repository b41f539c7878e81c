import { mutationOptions } from '@tanstack/react-query';
import * as api from './addressApi';

export const addressQueryKeys = {
  base: () => ['address'] as const,
  createNewAddress: () => ['address', 'createNewAddress'] as const,
  updateDefaultAddress: () => ['address', 'updateDefaultAddress'] as const,
  deleteAddress: () => ['address', 'deleteAddress'] as const,
  updateAddress: () => ['address', 'updateAddressInfo'] as const,
};

export const addressQueryService = {
  createAddress: () =>
    mutationOptions({
      mutationKey: addressQueryKeys.createNewAddress(),
      mutationFn: api.createNewAddressAPI,
    }),
  updateAddress: () =>
    mutationOptions({
      mutationKey: addressQueryKeys.updateAddress(),
      mutationFn: api.updateAddressInfoAPI,
    }),
  deleteAddress: () =>
    mutationOptions({
      mutationKey: addressQueryKeys.deleteAddress(),
      mutationFn: api.deleteAddressAPI,
    }),
  updateDefaultAddress: () =>
    mutationOptions({
      mutationKey: addressQueryKeys.updateDefaultAddress(),
      mutationFn: api.updateDefaultAddressAPI,
    }),
};
