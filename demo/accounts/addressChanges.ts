import {
  addressFrom,
  changeAddress,
  countryFor,
  isAddress,
  zoneName,
  type Address,
  type AddressInput,
} from './addresses';
import type { Person } from './people';

/** An error that the person who typed can mend. */
export interface Slip {
  code: string;
  field: string[];
  message: string;
}
export const slip = (code: string, field: string, message: string): Slip => ({
  code,
  field: field.split('.'),
  message,
});

export const unknownAddress = 'ADDRESS_ID_DOES_NOT_EXIST';

const checked = (input: AddressInput, before?: Address): Slip[] => {
  const asked = input.territoryCode ?? input.country;
  const found = asked ? countryFor(asked) : before;
  if (asked && !found) return [slip('INVALID', 'address.country', 'Country is not valid')];
  return input.zoneCode && !zoneName(found?.countryCode, input.zoneCode)
    ? [slip('INVALID', 'address.zoneCode', 'State is not valid')]
    : [];
};

type Change = (person: Person, args: any) => { slips: Slip[] } | Record<string, unknown>;

/** What the two customer APIs do alike with a person's addresses. */
export const addressChanges: Record<string, Change> = {
  customerAddressCreate: (person, { address, defaultAddress }) => {
    const slips = checked(address);
    if (slips.length) return { slips };
    const customerAddress = addressFrom(address);
    person.addresses.push(customerAddress);
    if (defaultAddress || !person.defaultAddress) person.defaultAddress = customerAddress;
    return { customerAddress };
  },
  customerAddressUpdate: (person, { address = {}, addressId, defaultAddress, id = addressId }) => {
    const customerAddress = person.addresses.find((each) => isAddress(each, id));
    const slips = customerAddress
      ? checked(address ?? {}, customerAddress)
      : [slip(unknownAddress, 'addressId', 'Address does not exist')];
    if (!customerAddress || slips.length) return { slips };
    changeAddress(customerAddress, address ?? {});
    if (defaultAddress) person.defaultAddress = customerAddress;
    return { customerAddress };
  },
  customerAddressDelete: (person, { addressId, id = addressId }) => {
    const address = person.addresses.find((each) => isAddress(each, id));
    if (!address) return { slips: [slip(unknownAddress, 'addressId', 'Address does not exist')] };
    person.addresses = person.addresses.filter((each) => each !== address);
    if (person.defaultAddress === address) person.defaultAddress = person.addresses[0] ?? null;
    return { deletedCustomerAddressId: id, deletedAddressId: id };
  },
};
