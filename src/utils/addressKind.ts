/** What may happen to an address that a design or a page names. */
type AddressKind = 'page' | 'system' | 'refused';

const PAGES = new Set(['http', 'https', 'about', 'data', 'blob']);
const REFUSED = new Set(['javascript', 'vbscript', 'file']);

// Browsers skip blanks and control characters in a scheme, so they must not hide one here either.
const tidy = (address: string) => address.replace(/^[\0- ]+|[\t\n\r]/g, '').trim();
// "shop.example:8080" is a host with its port; "com.bank.app://" is the full name of an app.
const schemeOf = (address: string) =>
  /^([a-z][a-z\d+-]*(?=:)|[a-z][a-z\d+.-]*(?=:\/\/))/i.exec(address)?.[1]?.toLowerCase();

/**
 * The scheme at the start decides: web pages load in the app, mail, telephone and other apps' addresses
 * belong to the system, and an address that runs code or reads files is refused.
 */
export function addressKind(address: string): AddressKind {
  const scheme = schemeOf(tidy(address));
  if (!scheme || PAGES.has(scheme)) return 'page';
  return REFUSED.has(scheme) ? 'refused' : 'system';
}

/** The address with which a web page may open: https unless it says http. Nothing for any other. */
export function webAddress(address: string): string | undefined {
  const text = tidy(address);
  const scheme = schemeOf(text);
  if (scheme) return /^https?$/.test(scheme) ? text : undefined;
  const rest = text.replace(/^\/+/, '');
  return rest ? `https://${rest}` : undefined;
}
