import { hosts } from './hosts';
import { json, to, type Reply, type Route } from './http';

/** Draws a dialog over whatever page it runs in, as the shop's website has it. */
const zipScript = `(function () {
  var style = document.createElement('style');
  style.textContent = '.tingle-modal { position: fixed; inset: 0; padding-top: 60px; background: #fff; }' +
    '.tingle-modal-box__content { font-size: 16px; line-height: 1.5; text-align: center; }' +
    '.tingle-modal-box button, .tingle-modal-box input { box-sizing: border-box; width: 100%; min-height: 48px; margin: 8px 0; font: inherit; border-radius: 24px; border: 1px solid #2f5d50; }' +
    '.tingle-modal-box input { text-align: center; } .tingle-modal-box button { color: #fff; background: #2f5d50; }';
  document.head.appendChild(style);
  var dialog = document.createElement('div');
  dialog.className = 'tingle-modal tingle-modal--visible';
  dialog.innerHTML = '<button class="tingle-modal__close">×</button><div class="tingle-modal-box">' +
    '<div class="tingle-modal-box__content"><h2>Do we deliver to you?</h2><form><label>Zip code ' +
    '<input inputmode="numeric" autocomplete="postal-code" required></label><button id="sac-button">Check</button></form>' +
    '<p role="status"></p><button id="sac_pop_close" hidden>Continue shopping</button></div></div>';
  document.body.appendChild(dialog);
  dialog.querySelector('form').onsubmit = function (event) {
    event.preventDefault();
    var isNear = /^97/.test(dialog.querySelector('input').value);
    dialog.querySelector('[role=status]').textContent = isNear
      ? 'Yes, by our own van.'
      : 'Yes, by parcel.';
    dialog.querySelector('#sac_pop_close').hidden = false;
  };
})();`;

const script = (body: string): Reply => ({
  headers: { 'content-type': 'text/javascript; charset=utf-8' },
  body,
});

/** What outside apps answer by themselves, without Quenlo's proxy between. */
export const appServiceRoutes: Route[] = [
  to(`GET ${hosts.apps}/stock/user_country_code`, () => json({ countryCode: 'US' })),
  to(`GET ${hosts.apps}/sizes/api/getUserUnitFromIPCountry`, () =>
    json({ data: { country: 'US' } }),
  ),
  to(`GET ${hosts.apps}/zip/js/sac`, () => script(zipScript)),
  to(`GET ${hosts.fonts}/css2`, () => ({ headers: { 'content-type': 'text/css' }, body: '' })),
];
