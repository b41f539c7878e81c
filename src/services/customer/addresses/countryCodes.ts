import rows from './countries.json';

export interface CountryStateEntry {
  name: string;
  /** Empty for a state that the list lacks. */
  state_code: string;
}
export interface CountryEntry {
  name: string;
  /** As "+49"; empty where nobody lives. */
  dial_code: string;
  /** Two letters; empty for a country that the list lacks. */
  code: string;
  common_name: string;
  locale_code: string;
  states: CountryStateEntry[];
}

const entryOf = (name: string, code = '', dial = 0, states: string[][] = []): CountryEntry => ({
  name,
  code,
  dial_code: dial ? `+${dial}` : '',
  common_name: name,
  locale_code: code,
  states: states.map(([state_code = '', state = '']) => ({ name: state, state_code })),
});

/** Every country that Shopify takes, by name. `scripts/countries.mjs` writes the list. */
export const CountryCodes: readonly CountryEntry[] = rows.map((row) =>
  entryOf(row.name, row.code, row.dial, row.states),
);

const byCode = (code?: string | null) => CountryCodes.find((country) => country.code === code);

/** The country that an address names, as it is written there if the list lacks it; else the shop's. */
export const countryOf = (name?: string | null, shopCountry?: string): CountryEntry =>
  name
    ? (CountryCodes.find((country) => country.name === name) ?? entryOf(name))
    : (byCode(shopCountry) ?? (CountryCodes[0] as CountryEntry));

export const stateOf = (country: CountryEntry, name: string): CountryStateEntry =>
  country.states.find((state) => state.name === name) ?? { name, state_code: '' };

export const dialCodeOf = (countryCode?: string) => byCode(countryCode)?.dial_code || '+1';
