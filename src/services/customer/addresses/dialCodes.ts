import { CountryCodes, type CountryEntry } from './countryCodes';

const numberOf = ({ dial_code }: CountryEntry) => Number(dial_code.replace(' ', ''));

/** One entry for each dial code, named after all countries that share it. */
function merge(countries: readonly CountryEntry[]) {
  const merged = new Map<string, CountryEntry>();
  for (const country of countries) {
    if (!country.dial_code) continue;
    const { name, ...first } = merged.get(country.dial_code) ?? { ...country, name: '' };
    const names = new Set([...name.split(' | '), country.name].filter(Boolean));
    merged.set(country.dial_code, { ...first, name: [...names].join(' | ') });
  }
  return [...merged.values()].sort((a, b) => numberOf(a) - numberOf(b));
}

export const FormattedCountryCodes: readonly CountryEntry[] = merge(CountryCodes);
