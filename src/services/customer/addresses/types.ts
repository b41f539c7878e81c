import type { CountryEntry, CountryStateEntry } from './countryCodes';

/** As either of the two customer APIs reads it. */
export interface CustomerAddress {
  id: string;
  firstName?: string | null;
  lastName?: string | null;
  company?: string | null;
  address1?: string | null;
  address2?: string | null;
  city?: string | null;
  zip?: string | null;
  /** State and country by their names. */
  province?: string | null;
  country?: string | null;
  phone?: string | null;
  /** Only in the new customer accounts, in the place of `phone`. */
  phoneNumber?: string | null;
}

/** What a person wrote. Each API takes it in a form of its own. */
export interface WrittenAddress {
  firstName: string;
  lastName: string;
  company: string;
  address1: string;
  address2: string;
  city: string;
  zip: string;
  country: CountryEntry;
  state?: CountryStateEntry | null;
  phone?: string;
}
