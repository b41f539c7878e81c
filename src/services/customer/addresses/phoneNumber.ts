import parse from 'libphonenumber-js/min';

/** A stored number as a form shows it. One that can't be read stands there whole, to be mended. */
export function splitPhone(stored: string, usualPrefix: string) {
  const found = stored ? parse(stored) : undefined;
  return found
    ? { phonePrefix: `+${found.countryCallingCode}`, phone: String(found.nationalNumber) }
    : { phonePrefix: usualPrefix, phone: stored };
}

/** The number in the form in which it is stored, as "+4930123456"; nothing for what is none. */
export function joinPhone({ phonePrefix, phone }: { phonePrefix: string; phone: string }) {
  const typed = phone.trim();
  // some people write their whole number
  const found = parse(typed.startsWith('+') ? typed : `${phonePrefix || '+1'}${typed}`);
  return found?.isValid() ? String(found.number) : undefined;
}
