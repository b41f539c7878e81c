import { randomBytes, randomInt } from 'node:crypto';
import { isShop, shops, storefrontTokenOf, type Domain } from '../data/shops';
import { hosts } from '../hosts';
import { ok, refuse, to, type Route } from '../http';
import { kept } from '../state';

interface Code {
  domain: Domain;
  until: number;
}
const freshFor = 10 * 60_000;
const codes = () => kept('merchantCodes', () => new Map<string, Code>());
const tokens = () => kept('merchantTokens', () => new Map<string, Domain>());

/** A code that lets the shop's merchant in, once. */
const newCode = (domain: Domain) => {
  const code = String(randomInt(100_000, 1_000_000));
  codes().set(code, { domain, until: Date.now() + freshFor });
  return code;
};

/** What the web admin shows as a picture. */
export const signInText = (domain: Domain, theme: number = shops[domain].theme) =>
  `tolv://preview/${domain}/${theme}/${newCode(domain)}`;

/** The codes that were sent by e-mail, the newest first. */
export const mails = () => kept('merchantMails', (): { to: string; code: string }[] => []);

/** Lets all codes grow old, or all tokens. */
export const endCodes = () => codes().forEach((code) => (code.until = 0));

export const newToken = (domain: Domain) => {
  const token = `merchant-${randomBytes(12).toString('hex')}`;
  tokens().set(token, domain);
  return token;
};

/** The shop that a token opens: its merchant's, or the one of its Storefront API. */
export const ownerOf = (token = '') =>
  tokens().get(token) ??
  Object.keys(shops)
    .filter(isShop)
    .find((domain) => storefrontTokenOf(domain) === token);

const base = `${hosts.api}/api/mobile/admin`;

/** An answer for the merchant of the shop that the request names, and for no other. */
export const forMerchants = (route: Route): Route => ({
  ...route,
  answer: (call) => {
    const [, token = ''] = /^Bearer (.+)/.exec(call.headers.authorization ?? '') ?? [];
    const domain = tokens().get(token);
    return domain && domain === call.url.searchParams.get('shopify_domain')
      ? route.answer(call)
      : refuse(401, 'Unauthenticated');
  },
});

export const accessRoutes: Route[] = [
  to(`POST ${base}/auth/send-otp`, ({ url }) => {
    const domain = url.searchParams.get('shopify_domain');
    if (!isShop(domain)) return refuse(404, 'No such shop');
    const { email } = shops[domain];
    const code = newCode(domain);
    mails().unshift({ to: email, code });
    // people read their mail in the terminal of `npm run preview`; tests need none
    if (process.env.NODE_ENV === 'development') console.log(`\n  E-mail to ${email}: ${code}\n`);
    return ok({ email });
  }),
  to(`POST ${base}/auth/login`, ({ url }) => {
    const given = url.searchParams.get('otp') ?? '';
    const code = codes().get(given);
    if (code?.domain !== url.searchParams.get('shopify_domain') || code.until < Date.now())
      return refuse(422, 'This code is not valid');
    codes().delete(given);
    return ok({ token: newToken(code.domain) });
  }),
];
