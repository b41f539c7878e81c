import { newTokens, personByEmail } from '../accounts/people';
import { shopId } from '../data/shop';
import { hosts } from '../hosts';
import { escapeHtml, to, type Route } from '../http';
import { shopPage } from './style';

const form = (email = '', fault = '') =>
  shopPage(
    'Sign in',
    `<form method="post"><label>Email <input name="email" type="email" autocomplete="username" required value="${escapeHtml(email)}"></label>
    <label>Password <input name="password" type="password" autocomplete="current-password" required></label>
    <p role="alert">${fault}</p><button>Continue</button></form>`,
    fault ? 401 : 200,
  );

const base = `${hosts.accounts}/${shopId}/auth`;

/** The pages of the new customer accounts. The app waits for the address at which a sign-in ends. */
export const signInRoutes: Route[] = [
  to(`GET ${base}/oauth/authorize`, () => form()),
  to(`POST ${base}/oauth/authorize`, ({ body }) => {
    const { email = '', password } = Object.fromEntries(new URLSearchParams(body.toString()));
    const person = personByEmail(email);
    if (!person?.password || person.password !== password)
      return form(email, 'We do not know this email and password.');
    const end = `quenlo://authorize?${new URLSearchParams(newTokens(person))}`;
    return shopPage('Welcome back', `<script>location.href = ${JSON.stringify(end)}</script>`);
  }),
  to(`GET ${base}/logout`, () => shopPage('Signed out', '<p>See you soon.</p>')),
];
