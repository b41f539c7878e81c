import { customerByToken } from '../accounts/people';
import { placeOrder } from '../accounts/orders';
import { cartByToken, dropCart, type Cart } from '../cart/carts';
import { sumsOf } from '../cart/sums';
import { textIn } from '../graphql/context';
import { money } from '../graphql/money';
import { hosts } from '../hosts';
import { escapeHtml, json, refuse, to, type Call, type Route } from '../http';
import { shopPage } from './style';

const gone = () =>
  shopPage('Your cart is empty', '<p>This cart was paid for or does not exist.</p>', 404);

const cartOf = ({ params, url }: Call) =>
  cartByToken(params.token ?? '', url.searchParams.get('key') ?? '');

const lines = (cart: Cart) => {
  const { country, lines: sums, taken, total } = sumsOf(cart);
  const amount = (value: number) => {
    const { amount: text, currencyCode } = money(country, value);
    return `${Number(text).toFixed(2)} ${currencyCode}`;
  };
  const rows = [
    ...sums.map((sum) => [
      `${sum.line.quantity} × ${textIn(sum.line.variant.product.title, 'en')}`,
      amount(sum.total),
    ]),
    ...taken.map(({ amount: off, code }) => [code ?? 'Discount', `−${amount(off)}`]),
  ];
  const list = rows.map(([name = '', value]) => `<dt>${escapeHtml(name)}</dt><dd>${value}</dd>`);
  return `<dl>${list.join('')}<dt class="total">Total</dt><dd class="total">${amount(total)}</dd></dl>`;
};

/** Pays without leaving the page, then tells the app that shows it. */
const script = `<script>
  document.querySelector('form').onsubmit = async (event) => {
    event.preventDefault();
    const paid = await fetch(location.href, { method: 'POST' }).catch(() => undefined);
    if (!paid?.ok) return void (document.querySelector('[role=alert]').textContent = 'The payment failed. Please try again.');
    document.querySelector('main').innerHTML = '<h1>Thank you!</h1><p>Your order is on its way.</p>';
    window.ReactNativeWebView?.postMessage(JSON.stringify({ checkout_completed: true }));
  };
</script>`;

const show = (call: Call) => {
  const cart = cartOf(call);
  if (!cart?.lines.length) return gone();
  const email = cart.buyer.email ?? customerByToken(cart.buyer.customerAccessToken)?.email ?? '';
  const form = `<form><label>Email <input name="email" type="email" required value="${escapeHtml(email)}"></label>
    <p role="alert"></p><button>Pay now</button></form>`;
  return shopPage('Checkout', lines(cart) + form + script);
};

const pay = (call: Call) => {
  const cart = cartOf(call);
  if (!cart?.lines.length) return refuse(404, 'No such cart');
  const person = customerByToken(cart.buyer.customerAccessToken);
  if (person) placeOrder(person, cart);
  dropCart(cart);
  return json({ paid: true });
};

export const checkoutRoutes: Route[] = [
  to(`GET ${hosts.shop}/cart/c/:token`, show),
  to(`POST ${hosts.shop}/cart/c/:token`, pay),
];
