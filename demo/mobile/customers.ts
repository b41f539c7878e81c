import { personById, newTokens, personByToken, removePerson } from '../accounts/people';
import { shopId } from '../data/shop';
import { hosts } from '../hosts';
import { demoAddress, ok, refuse, to, type Call, type Route } from '../http';
import { kept } from '../state';

const base = `${hosts.api}/api/mobile`;

const wishlists = () => kept('wishlists', () => new Map<string, number[]>());
const carts = () => kept('carts of customers', () => new Map<string, string>());

const renew = ({ json }: Call) => {
  const token = String(json.refresh_token ?? '').replace(/^refresh-/, '');
  const person = personByToken(token, 'accounts');
  return person ? ok(newTokens(person)) : refuse(401, 'The refresh token is not valid');
};

const remove = ({ params }: Call) => {
  const person = personById(`gid://shopify/Customer/${params.id}`);
  if (!person) return refuse(404, 'No such customer');
  removePerson(person);
  return ok();
};

export const customerRoutes: Route[] = [
  to(`GET ${base}/v1/wishlist-product/:id`, ({ params }) =>
    ok(wishlists().get(params.id ?? '') ?? []),
  ),
  to(`PUT ${base}/v1/wishlist-product/:id`, ({ json, params }) => {
    wishlists().set(params.id ?? '', json.product_ids ?? []);
    return ok();
  }),

  to(`GET ${base}/v1/cart`, ({ url }) => {
    const cart_id = carts().get(url.searchParams.get('user_id') ?? '');
    return ok(cart_id ? { cart_id } : null);
  }),
  to(`POST ${base}/v1/cart/add`, ({ json }) => {
    carts().set(String(json.user_id), json.cart_id);
    return ok();
  }),
  to(`POST ${base}/v1/cart/complete-cart`, ({ json }) => {
    for (const [owner, cart] of carts()) if (cart === json.cart_id) carts().delete(owner);
    return ok();
  }),

  to(`DELETE ${base}/v1/customer/:id/delete`, remove),
  to(`GET ${base}/v3/customer-account/install`, ({ here }) =>
    ok({
      redirect_url: demoAddress(
        here,
        `https://${hosts.accounts}/${shopId}/auth/oauth/authorize?client_id=demo`,
      ),
    }),
  ),
  to(`POST ${base}/v3/customer-account/make-refresh-token`, renew),
  to(`GET ${base}/v3/customer-account/logout`, () => ok()),
];
