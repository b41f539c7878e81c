import { getCustomer, type Customer } from '@/stores/appStore';
import { recordOf, recordsOf } from '@/utils/records';
import { showChange } from '../readCustomer';
import type { CustomerAddress } from './types';

interface AddressBook {
  defaultAddress?: CustomerAddress;
  /** In the server's order; the default one may be missing. */
  nodes: CustomerAddress[];
}

export const readAddressBook = ({ defaultAddress, addresses }: Partial<Customer>): AddressBook => ({
  defaultAddress: recordOf<CustomerAddress>(defaultAddress),
  nodes: recordsOf<CustomerAddress>(recordOf(addresses)?.nodes),
});

/** The classic accounts end an address's id with a token, another one in each answer. */
export const bareAddressId = (id = '') => id.split('?', 1)[0];
/** Whether both ids name the same address. */
export const isSameAddress = (one?: string, other?: string) =>
  bareAddressId(one) === bareAddressId(other);

/** Every address once, the default one first. */
export function addressesOf(customer: Partial<Customer>): CustomerAddress[] {
  const { defaultAddress, nodes } = readAddressBook(customer);
  const others = nodes.filter(({ id }) => !isSameAddress(id, defaultAddress?.id));
  return defaultAddress ? [defaultAddress, ...others] : others;
}

/**
 * Writes changes into the record that is kept of the customer. They go into its present state, and
 * only while it is still the record of whoever asked for them.
 */
export function openAddressBook() {
  const owner = getCustomer().id;
  return (change: (book: AddressBook) => Partial<AddressBook>) => {
    const customer = getCustomer();
    if (!owner || customer.id !== owner) return;
    const { nodes, ...others } = change(readAddressBook(customer));
    void showChange({ ...others, ...(nodes && { addresses: { nodes } }) });
  };
}
