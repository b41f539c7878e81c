import { placeOrder } from '../accounts/orders';
import { customerByToken } from '../accounts/people';
import { cartByToken, dropCart, type Cart } from '../cart/carts';
import { spendCodes } from '../cart/issuedCodes';
import { shippingCodeOf, shippingFor } from '../cart/shipping';
import { sumsOf } from '../cart/sums';
import { textIn } from '../graphql/context';
import { money } from '../graphql/money';
import { hosts } from '../hosts';
import { demoAddress, escapeHtml, refuse, to, type Call, type Route } from '../http';
import { memberOf } from '../proxy/loyalty/members';
import { kept } from '../state';
import { shopPage } from './style';

/** What was bought, by the token of its cart: the thank-you page can be opened again. */
const purchases = () =>
  kept('purchases', () => new Map<string, { email: string; lines: string }>());

const cartOf = ({ params, url }: Call) =>
  cartByToken(params.token ?? '', url.searchParams.get('key') ?? '');

/** A page of this checkout, with everything that its address was given. */
const goTo = ({ here, params, url }: Call, page = '') => ({
  status: 302,
  headers: {
    location: demoAddress(
      here,
      `https://${hosts.shop}/checkouts/cn/${params.token}${page}${url.search}`,
    ),
  },
});

const linesOf = (cart: Cart) => {
  const sum = sumsOf(cart);
  const { country, taken, total } = sum;
  const shipping = shippingCodeOf(sum) ? 0 : shippingFor(country, total);
  const amount = (value: number) => {
    const { amount: text, currencyCode } = money(country, value);
    return `${Number(text).toFixed(2)} ${currencyCode}`;
  };
  const rows = [
    ...sum.lines.map(({ line, total: price }) => [
      `${line.quantity} × ${textIn(line.variant.product.title, 'en')}`,
      amount(price),
    ]),
    ...taken.map(({ amount: off, code }) => [code ?? 'Discount', `−${amount(off)}`]),
    ...(shipping ? [['Shipping', amount(shipping)]] : []),
  ];
  const list = rows.map(([name = '', value]) => `<dt>${escapeHtml(name)}</dt><dd>${value}</dd>`);
  return `<dl>${list.join('')}<dt class="total">Total</dt><dd class="total">${amount(total + shipping)}</dd></dl>`;
};

/** Pays. As the real page, it then only changes its address and what it shows, and tells nobody. */
const payScript = `<script>
  const [form, button, alert] = ['form', 'button', '[role=alert]'].map((name) => document.querySelector(name));
  form.onsubmit = async (event) => {
    event.preventDefault();
    button.disabled = true;
    alert.textContent = '';
    const paid = await fetch(location.href, { method: 'POST', body: new URLSearchParams(new FormData(form)) }).catch(() => undefined);
    if (paid?.ok) {
      const thanks = new DOMParser().parseFromString(await paid.text(), 'text/html');
      history.replaceState(null, '', location.pathname + '/thank-you' + location.search);
      document.body.innerHTML = thanks.body.innerHTML;
      return;
    }
    button.disabled = false;
    alert.textContent = 'The payment did not go through. Please try again.';
  };
</script>`;

/** The address that the link to the checkout brought along, else the customer's own. */
const addressOf = ({ url }: Call, cart: Cart) => {
  const own = customerByToken(cart.buyer.customerAccessToken)?.defaultAddress;
  const parts = (['address1', 'zip', 'city', 'country'] as const).map(
    (part) => url.searchParams.get(`checkout[shipping_address][${part}]`) ?? own?.[part],
  );
  return parts.filter(Boolean).join(', ');
};

const show = (call: Call) => {
  if (purchases().has(call.params.token ?? '')) return goTo(call, '/thank-you');
  const cart = cartOf(call);
  if (!cart?.lines.length)
    return shopPage('Your cart is empty', '<p>There is nothing to pay for.</p>', 404);
  const person = customerByToken(cart.buyer.customerAccessToken);
  const field = (label: string, value: string, rest: string) =>
    `<label>${label} <input required value="${escapeHtml(value)}" ${rest}></label>`;
  const form = [
    field('Email', cart.buyer.email ?? person?.email ?? '', 'name="email" type="email"'),
    field('Address', addressOf(call, cart), 'name="address" autocomplete="street-address"'),
    field('Card number', '4242 4242 4242 4242', 'inputmode="numeric"'),
  ];
  const register = `<a href="/account/register">Create an account</a> · `;
  return shopPage(
    'Almost yours',
    `<p style="text-align:end"><a href="/cart">Cart</a></p>${linesOf(cart)}<form>${form.join('')}<p role="alert"></p><button>Pay now</button></form>
    <p>${person ? '' : register}<a href="mailto:hello@linden-loft.test">Ask us</a></p>${payScript}`,
  );
};

const pay = (call: Call) => {
  const token = call.params.token ?? '';
  if (purchases().has(token)) return thank(call); // the answer to the first try was lost
  const cart = cartOf(call);
  if (!cart?.lines.length) return refuse(404, 'No such cart');
  const email = new URLSearchParams(call.body.toString()).get('email') ?? '';
  purchases().set(token, { email, lines: linesOf(cart) });
  const person = customerByToken(cart.buyer.customerAccessToken);
  if (person) {
    placeOrder(person, cart);
    memberOf(person); // the loyalty app hears of it
  }
  spendCodes(sumsOf(cart).codes.flatMap(({ applicable, code }) => (applicable ? [code] : [])));
  dropCart(cart);
  return thank(call);
};

const thank = (call: Call) => {
  const purchase = purchases().get(call.params.token ?? '');
  if (!purchase) return goTo(call);
  return shopPage(
    'Thank you!',
    `<p>Your order is on its way. We wrote to ${escapeHtml(purchase.email)}.</p>${purchase.lines}
    <p><a href="https://${hosts.shop}/">Back to the shop</a> · <a href="mailto:hello@linden-loft.test">Ask us</a>
    · <a href="parcels://track">Follow the parcel in its app</a></p>`,
  );
};

const page = `${hosts.shop}/checkouts/cn/:token`;

export const checkoutRoutes: Route[] = [
  to(`GET ${hosts.shop}/cart/c/:token`, (call) => goTo(call)),
  to(`GET ${hosts.shop}/cart`, () => shopPage('Your cart', '<p>The cart of the website.</p>')),
  to(`GET ${page}`, show),
  to(`POST ${page}`, pay),
  to(`GET ${page}/thank-you`, thank),
];
