import { translator } from '@/i18n/translator';
import { showNoAnswer } from '@/services/cart/cartMessages';
import type { Answer, GraphQLBody } from '@/services/clients/answer';
import { runMutation } from '@/services/clients/runMutation';
import { toast } from '@/stores/toast';
import { recordOf, recordsOf } from '@/utils/records';
import type { CustomerError } from '../customerApi';
import type { AddressPayload } from './addressApi';
import { openAddressBook } from './addressBook';
import { addressQueryService } from './addressQueryService';
import type { CustomerAddress, WrittenAddress } from './types';

/** The address as it is stored now, or why it is not; the shopper has been told either way. */
type AddressOutcome =
  | { address: CustomerAddress; errors?: undefined }
  | { address?: undefined; errors: CustomerError[] };

type AddressAnswer = Answer<GraphQLBody<Record<string, AddressPayload | null>>>;
const payloadOf = ({ data }: AddressAnswer) =>
  recordOf<AddressPayload>(Object.values(data?.data ?? {})[0]);

/** Says why a change was refused, and gives the reasons to the form that asked for it. */
function refuse(payload?: AddressPayload) {
  const errors = recordsOf<CustomerError>(payload?.userErrors ?? payload?.customerUserErrors);
  for (const { message } of errors) toast.show({ message, variant: 'danger' });
  if (errors.length === 0) showNoAnswer();
  return errors;
}

const hasErrors = (payload?: AddressPayload) =>
  recordsOf(payload?.userErrors ?? payload?.customerUserErrors).length > 0;

/** A call of its own in the classic accounts. Nothing when it failed: the old default stays. */
async function makeDefault(addressId: string) {
  const payload = payloadOf(
    await runMutation(addressQueryService.updateDefaultAddress(), addressId),
  );
  const defaultAddress = payload?.customer?.defaultAddress ?? payload?.customerAddress;
  const nodes = payload?.customer?.addresses?.nodes;
  const changed = defaultAddress && {
    defaultAddress,
    ...(nodes && { nodes: recordsOf<CustomerAddress>(nodes) }),
  };
  return { payload, changed };
}

interface SavedAddress {
  /** Of the address to change; without it a new one is added. */
  id?: string;
  address: WrittenAddress;
  isDefault: boolean;
}

export async function saveAddress({
  id,
  address,
  isDefault,
}: SavedAddress): Promise<AddressOutcome> {
  const write = openAddressBook();
  const sent = { address, defaultAddress: isDefault };
  const payload = payloadOf(
    id
      ? await runMutation(addressQueryService.updateAddress(), { id, ...sent })
      : await runMutation(addressQueryService.createAddress(), sent),
  );
  const saved = payload?.customerAddress;
  if (!saved || hasErrors(payload)) return { errors: refuse(payload) };

  write(({ nodes, defaultAddress }) => ({
    nodes: id ? nodes.map((each) => (each.id === id ? saved : each)) : [...nodes, saved],
    defaultAddress: defaultAddress?.id === id ? saved : defaultAddress,
  }));
  // only the classic accounts have this list
  const isClassic = payload.customerUserErrors !== undefined;
  if (isDefault) {
    const changed = isClassic ? (await makeDefault(saved.id)).changed : { defaultAddress: saved };
    if (changed) write(() => changed);
  }
  const message = translator.t(id ? 'account:toast_success' : 'account:address_added_success');
  toast.show({ message, variant: 'success' });
  return { address: saved };
}

/** Tells whether it worked. */
export async function setDefaultAddress(addressId: string) {
  const write = openAddressBook();
  const { changed, payload } = await makeDefault(addressId);
  if (!changed) {
    refuse(payload);
    return false;
  }
  write(() => changed);
  toast.show({ message: translator.t('account:toast_success') });
  return true;
}

/** Tells whether it worked. */
export async function deleteAddress(addressId: string) {
  const write = openAddressBook();
  const payload = payloadOf(await runMutation(addressQueryService.deleteAddress(), addressId));
  if (!payload?.deletedCustomerAddressId && !payload?.deletedAddressId) {
    refuse(payload);
    return false;
  }
  write(({ nodes }) => ({ nodes: nodes.filter(({ id }) => id !== addressId) }));
  toast.show({ message: translator.t('account:toast_address_deleted') });
  return true;
}
