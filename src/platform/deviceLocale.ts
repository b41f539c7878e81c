import { getLocales } from 'expo-localization';

/** Where the device says that it is, and what it speaks. */
export function deviceLocale() {
  const [first] = getLocales();
  return { region: first?.regionCode || 'US', language: first?.languageCode || 'en' };
}
