import { integrations, knownApps } from './data/integrations';
import { hosts } from './hosts';
import { escapeHtml, to, type Route } from './http';
import { shopPage } from './pages/style';
import { shopNow } from './shopNow';
import { kept } from './state';

const chosen = () => kept('apps', () => new Set(integrations.map(({ app_code }) => app_code)));

/** The outside apps that the shop uses now. The shops that only merchants see have none. */
export const usedApps = () =>
  knownApps
    .map(([app]) => app)
    .filter(({ app_code }) => shopNow() === hosts.shop && chosen().has(app_code));

const form = (notice = '') => {
  const choices = knownApps.map(([{ app_code }, text]) => {
    const isOn = chosen().has(app_code) ? ' checked' : '';
    return `<label><input type="checkbox" style="width:auto" name="app" value="${app_code}"${isOn}> ${escapeHtml(text)}</label>`;
  });
  return shopPage(
    'Outside apps of the shop',
    `<form method="post">${choices.join('')}<p role="status">${notice}</p><button>Use these</button></form>`,
  );
};

/** "/demo/apps" is a page on which one chooses the shop's outside apps. */
export const usedAppsRoutes: Route[] = [
  to('GET apps/', () => form()),
  to('POST apps/', ({ body }) => {
    const codes = new URLSearchParams(body.toString()).getAll('app');
    chosen().clear();
    codes.forEach((code) => chosen().add(code));
    return form('The shop uses them now. <a href="/">Open it</a>, or load it again.');
  }),
];
