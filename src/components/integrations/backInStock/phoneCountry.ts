import { CountryCodes, type CountryEntry } from '@/services/customer/addresses/countryCodes';

/** What the form keeps of the country in which a phone is at home. */
export const phoneCountry = ({ name, dial_code, locale_code, code }: CountryEntry) => ({
  phonePrefix: `${name} (${dial_code})`,
  dialedCode: dial_code,
  country: locale_code,
  countryCode: code,
});

/** The app that sends the messages is at home there. */
const argentina = {
  phonePrefix: 'Argentina (+54)',
  dialedCode: '+54',
  country: 'es-AR',
  countryCode: 'AR',
};

/** The shopper's own country, if it is known. */
export function firstPhoneCountry(countryCode: string | null) {
  const found = CountryCodes.find(({ code, dial_code }) => dial_code && code === countryCode);
  return found && found.code !== argentina.countryCode ? phoneCountry(found) : argentina;
}
