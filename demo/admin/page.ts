import qrcode from 'qrcode-generator';
import { isShop, shops, type Domain } from '../data/shops';
import { escapeHtml, to, type Route } from '../http';
import { shopPage } from '../pages/style';
import { mails, signInText } from './access';
import { listings, states, stores, type State } from './listings';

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

const section = (domain: Domain) => {
  const { name, email, theme } = shops[domain];
  const picture = codePicture(signInText(domain));
  const draft = codePicture(signInText(domain, theme + 1));
  return `<h2>${escapeHtml(name)}</h2>
<p>${domain}<br>${email}</p>
<a download="${domain}.gif" href="${picture}"><img alt="Sign-in code of ${escapeHtml(name)}" src="${picture}"></a>
<details><summary>Its second theme</summary><a download="${domain}-${theme + 1}.gif" href="${draft}"><img alt="Code of the second theme of ${escapeHtml(name)}" src="${draft}"></a></details>
<form method="post"><input type="hidden" name="shop" value="${domain}">
${stores.map((store) => choice(domain, store)).join('')}<button>Set the store listings</button></form>`;
};

const page = () => {
  const sent = mails().map(({ to: email, code }) => `<li>${email}: <b>${code}</b></li>`);
  return shopPage(
    'Sign in to the preview app',
    `<p>Hold a code before the app's camera, or press it to save it and choose it there with "Select from library". Each works once, for ten minutes: load this page again for new ones.</p>
<h2>E-mails</h2>${sent.length ? `<ul>${sent.join('')}</ul>` : '<p>None yet.</p>'}
${(Object.keys(shops) as Domain[]).map(section).join('')}`,
  );
};

/** "/demo/merchants" stands in for the web admin and the merchants' mailboxes. */
export const adminPageRoutes: Route[] = [
  to('GET merchants/', page),
  to('POST merchants/', ({ body }) => {
    const form = new URLSearchParams(body.toString());
    const domain = form.get('shop');
    const isState = (state: unknown): state is State => states.includes(state as State);
    for (const store of stores) {
      const state = form.get(store);
      if (isShop(domain) && isState(state)) listings()[domain][store] = state;
    }
    return page();
  }),
];
