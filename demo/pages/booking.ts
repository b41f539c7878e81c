import { addLines } from '../cart/lines';
import { cartById } from '../cart/carts';
import { hosts } from '../hosts';
import { json, refuse, to, type Route } from '../http';
import type { Product } from '../storefront/catalogue';
import { productBy } from '../storefront/lookup';

/** What people make an appointment for. */
const booked = 'lounge-chair';
const times = ['Tue 10:00', 'Tue 14:30', 'Thu 11:15', 'Sat 12:00'];

/** The booking app's part of a product page: its button opens a dialog over the whole page. */
export const bookingWidget = ({ handle, variants }: Product) =>
  handle !== booked
    ? ''
    : `<div id="digital-appointments-select-time-btn"><button type="button">Select a time</button></div>
<style>
  .ReactModal__Content { position: fixed; inset: 0; margin: auto; max-width: 400px; max-height: 500px; padding: 24px; background: #fff; }
  .ReactModal__Content button { margin-bottom: 12px; }
</style>
<div class="ReactModal__Content" role="dialog" aria-label="Appointment" hidden>
  <button type="button" class="servicify-modal-close">Close</button>
  <h2>Try it in the workshop</h2>
  ${times.map((time) => `<button type="button" data-time="${time}">${time}</button>`).join('')}
  <p role="status"></p>
  <a data-servicify="checkout" href="/cart">Go to checkout</a>
</div>
<script>
  const dialog = document.querySelector('.ReactModal__Content');
  document.querySelector('#digital-appointments-select-time-btn button').onclick = () => { dialog.hidden = false; };
  dialog.querySelector('.servicify-modal-close').onclick = () => { dialog.hidden = true; };
  for (const button of dialog.querySelectorAll('[data-time]')) button.onclick = async () => {
    const variant = new URLSearchParams(location.search).get('variant') || '${variants[0]?.id.split('/').pop()}';
    const body = JSON.stringify({ variant, time: button.dataset.time });
    const answer = await fetch('../cart/appointments', { method: 'POST', body });
    dialog.querySelector('[role=status]').textContent = answer.ok
      ? button.dataset.time + ' is yours. It waits in your cart.'
      : 'That did not work.';
  };
</script>`;

/** The browser's cart, which the shop's website keeps in a cookie. */
const cartOf = (cookies = '') => {
  const token = /(?:^|; )cart=([^;]+)/.exec(cookies)?.[1];
  return token && cartById(`gid://shopify/Cart/${decodeURIComponent(token)}`);
};

export const bookingRoutes: Route[] = [
  to(`GET ${hosts.apps}/booking/settings`, () =>
    json({ isAppEnabled: true, productIds: [productBy({ handle: booked })?.id] }),
  ),
  to(`GET ${hosts.apps}/booking/products/:id/events`, () =>
    json({ isActive: true, variants: productBy({ handle: booked })?.variants.map(({ id }) => id) }),
  ),
  to(`POST ${hosts.shop}/cart/appointments`, ({ headers, json: { variant, time } }) => {
    const cart = cartOf(headers.cookie);
    if (!cart) return refuse(404, 'No cart');
    const merchandiseId = `gid://shopify/ProductVariant/${variant}`;
    addLines(cart, [{ merchandiseId, attributes: [{ key: 'Time', value: String(time) }] }]);
    return json({ status: true });
  }),
];
