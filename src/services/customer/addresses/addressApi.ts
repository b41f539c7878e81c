import { storefrontApiClient } from '@/services/clients/storefrontApiClient';
import { useAppStore } from '@/stores/appStore';
import type { CustomerError } from '../customerApi';
import { getCustomerAccessToken } from '../customerSession';
import * as account from './addressAccountDocuments';
import * as classic from './addressDocuments';
import type { CustomerAddress, WrittenAddress } from './types';

/** The answer of whichever mutation it was. */
export interface AddressPayload {
  customerAddress?: CustomerAddress | null;
  deletedCustomerAddressId?: string | null;
  deletedAddressId?: string | null;
  customer?: {
    defaultAddress?: CustomerAddress | null;
    addresses?: { nodes?: (CustomerAddress | null)[] | null } | null;
  } | null;
  customerUserErrors?: CustomerError[] | null;
  userErrors?: CustomerError[] | null;
}

/** The classic accounts need a call of its own for the default address. */
export const isNewAccount = () => useAppStore.getState().customerHeadless.accessToken !== '';

/** A country or state that our list lacks has no code: left out, it stays as it was. `null` takes a state away. */
const inputOf = ({ country, state, phone, ...address }: WrittenAddress) =>
  isNewAccount()
    ? {
        ...address,
        territoryCode: country.code || undefined,
        zoneCode: state && (state.state_code || undefined),
        phoneNumber: phone,
      }
    : { ...address, country: country.name, province: state && state.name, phone };

function change(document: keyof typeof classic, variables: object) {
  const isHeadless = isNewAccount();
  return storefrontApiClient<Record<string, AddressPayload | null>>({
    query: (isHeadless ? account : classic)[document],
    variables: { ...variables, customerAccessToken: getCustomerAccessToken() },
    extraData: { isHeadless },
  });
}

export interface NewAddress {
  address: WrittenAddress;
  /** Only the new accounts read it; the classic ones need a call of its own. */
  defaultAddress?: boolean;
}

export const createNewAddressAPI = ({ address, defaultAddress = false }: NewAddress) =>
  change('customerAddressCreateDocument', { address: inputOf(address), defaultAddress });

export const updateAddressInfoAPI = ({ id, ...changed }: NewAddress & { id: string }) =>
  change('customerAddressUpdateDocument', {
    address: inputOf(changed.address),
    addressId: id,
    // "false" is refused for one that has become the default address elsewhere
    defaultAddress: changed.defaultAddress || undefined,
  });

export const deleteAddressAPI = (addressId: string) =>
  change('customerAddressDeleteDocument', { addressId });

export const updateDefaultAddressAPI = (addressId: string) =>
  change('customerDefaultAddressUpdateDocument', { addressId, defaultAddress: true });
