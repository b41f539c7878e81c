import qrcode from 'qrcode-generator';
import { isShop, shops, type Domain } from '../data/shops';
import { escapeHtml, refuse, to, type Route } from '../http';
import { shopPage } from '../pages/style';
import { mails, signInText } from './access';
import { listings, states, stores, type State } from './listings';
import { phone } from './phone';

/** A code as a picture that can be held before a camera, or saved and chosen in the app. */
export const codePicture = (text: string) => {
  const code = qrcode(0, 'M');
  code.addData(text);
  code.make();
  return code.createDataURL(6, 24);
};

const choice = (domain: Domain, store: (typeof stores)[number]) => {
  const options = states.map((state) => {
    const isNow = listings()[domain][store] === state ? ' selected' : '';
    return `<option${isNow}>${state}</option>`;
  });
  return `<label>${store} <select name="${store}">${options.join('')}</select></label>`;
};

const code = (domain: Domain, theme: number, name: string) => {
  const address = `/demo/merchants/codes/${domain}/${theme}`;
  return `<a download="${domain}-${theme}.gif" href="${address}"><img alt="${escapeHtml(name)}" src="${address}"></a>`;
};

const section = (domain: Domain) => {
  const { name, email, theme } = shops[domain];
  return `<h2>${escapeHtml(name)}</h2>
<p>${domain}<br>${email}</p>
${code(domain, theme, `Sign-in code of ${name}`)}
<details><summary>Its second theme</summary>${code(domain, theme + 1, `Code of the second theme of ${name}`)}</details>
<form method="post"><input type="hidden" name="shop" value="${domain}">
${stores.map((store) => choice(domain, store)).join('')}<button>Set the store listings</button></form>`;
};

const mailList = () =>
  mails()
    .map(({ to: email, code: word }) => `<li>${email}: <b>${word}</b></li>`)
    .join('') || '<li>None yet.</li>';

const page = () =>
  shopPage(
    'Sign in to the preview app',
    `<p class="withPhone">Press "Scan now" in the app: its camera sees the marked code. Press another one to hold that up.</p>
<p class="alone">Hold a code before the app's camera, or press it to save it and choose it there with "Select from library". Each works once, for ten minutes: load this page again for new ones.</p>
<h2>E-mails</h2><ul id="mails">${mailList()}</ul>
${(Object.keys(shops) as Domain[]).map(section).join('')}
${phone}`,
  );

/** "/demo/merchants" stands in for the web admin and the merchants' mailboxes. */
export const adminPageRoutes: Route[] = [
  to('GET merchants/', page),
  to('GET merchants/mails', () => ({ body: mailList() })),
  to('GET merchants/codes/:domain/:theme', ({ params: { domain, theme } }) => {
    if (!isShop(domain)) return refuse(404, 'No such shop');
    const [, picture = ''] = codePicture(signInText(domain, Number(theme))).split(',');
    return { headers: { 'content-type': 'image/gif' }, body: Buffer.from(picture, 'base64') };
  }),
  to('POST merchants/', ({ body }) => {
    const form = new URLSearchParams(body.toString());
    const domain = form.get('shop');
    const isState = (state: unknown): state is State => states.includes(state as State);
    for (const store of stores) {
      const state = form.get(store);
      if (isShop(domain) && isState(state)) listings()[domain][store] = state;
    }
    return { status: 204 }; // the page stays, and the app beside it where it is
  }),
];
