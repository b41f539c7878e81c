import { randomUUID } from 'node:crypto';
import countries from '../../src/services/customer/addresses/countries.json';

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

/** Shopify's own name, or one that it gave in earlier years. */
export const countryFor = (asked: string) => {
  const listed = countries.find((each) => each.code === asked || each.name === asked);
  if (listed) return { country: listed.name, countryCode: listed.code };
  const code = codes.find((each) => each === asked || names.of(each) === asked);
  const name = code && names.of(code);
  return name ? { country: name, countryCode: code } : undefined;
};

const zonesOf = (countryCode?: string | null) =>
  countries.find(({ code }) => code === countryCode)?.states ?? [];
export const zoneName = (countryCode?: string | null, zoneCode?: string | null) =>
  zonesOf(countryCode).find(([code]) => code === zoneCode)?.[1];
export const zoneCode = ({ countryCode, province }: Address) =>
  zonesOf(countryCode).find(([, name]) => name === province)?.[0];

/** The new accounts take a state's code and answer its name. */
const members = (input: AddressInput, before?: Address) => {
  const { country, phoneNumber, territoryCode, zoneCode: zone, ...rest } = input;
  const asked = territoryCode ?? country;
  const found = asked ? countryFor(asked) : undefined;
  const countryCode = found?.countryCode ?? before?.countryCode;
  return {
    ...rest,
    ...(phoneNumber === undefined ? {} : { phone: phoneNumber }),
    ...(zone === undefined ? {} : { province: zoneName(countryCode, zone) ?? null }),
    ...found,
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

/** The classic accounts give each address another id with every answer, and know it by any of them. */
export const isAddress = (address: Address, asked: string) => asked.startsWith(address.id);

export const changeAddress = (address: Address, input: AddressInput) =>
  Object.assign(address, members(input, address));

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
