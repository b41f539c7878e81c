import { randomUUID } from 'node:crypto';

export interface Address {
  id: string;
  firstName: string | null;
  lastName: string | null;
  company: string | null;
  address1: string | null;
  address2: string | null;
  city: string | null;
  zip: string | null;
  province: string | null;
  country: string | null;
  countryCode: string | null;
  phone: string | null;
}

/** The classic API takes the country's name, the new one its code. */
export type AddressInput = Partial<Address> & {
  territoryCode?: string | null;
  zoneCode?: string | null;
  phoneNumber?: string | null;
};

const names = new Intl.DisplayNames('en', { type: 'region', fallback: 'none' });
const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];
const codes = letters.flatMap((first) => letters.map((second) => first + second));

export const countryFor = (asked: string) => {
  const code = codes.find((each) => each === asked || names.of(each) === asked);
  const name = code && names.of(code);
  return name ? { country: name, countryCode: code } : undefined;
};

const members = (input: AddressInput) => {
  const { country, phoneNumber, territoryCode, zoneCode, ...rest } = input;
  const asked = territoryCode ?? country;
  return {
    ...rest,
    ...(phoneNumber === undefined ? {} : { phone: phoneNumber }),
    ...(zoneCode === undefined ? {} : { province: zoneCode }),
    ...(asked ? countryFor(asked) : {}),
  };
};

export const addressFrom = (input: AddressInput): Address => ({
  firstName: null,
  lastName: null,
  company: null,
  address1: null,
  address2: null,
  city: null,
  zip: null,
  province: null,
  country: null,
  countryCode: null,
  phone: null,
  ...members(input),
  id: `gid://shopify/MailingAddress/${parseInt(randomUUID().slice(0, 12).replace('-', ''), 16)}?model_name=CustomerAddress`,
});

export const changeAddress = (address: Address, input: AddressInput) =>
  Object.assign(address, members(input));

const name = ({ firstName, lastName }: Address) => [firstName, lastName].filter(Boolean).join(' ');

export const addressFields = {
  name,
  formatted: (address: Address, { withCompany = true, withName = false }) => {
    const { address1, address2, city, company, country, province, zip } = address;
    const place = [city, province, zip].filter(Boolean).join(' ');
    const first = [withName && name(address), withCompany && company];
    return [...first, address1, address2, place, country].filter(Boolean);
  },
  formattedArea: ({ city, country }: Address) => [city, country].filter(Boolean).join(', '),
};
