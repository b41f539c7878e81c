import { customerFields } from '../accounts/classic';
import { cartFields } from '../cart/fields';
import { isShop, shops, storefrontTokenOf } from '../data/shops';
import { graphqlServer, type Fields } from '../graphql/engine';
import { json, to, type Call, type Route } from '../http';
import { contentFields } from './content';
import { mediaFields } from './media';
import { imageFields } from './pictures';
import { productFields } from './productFields';
import { queryFields } from './queryFields';

const parts = [
  queryFields,
  productFields,
  mediaFields,
  imageFields,
  contentFields,
  cartFields,
  customerFields,
];

/** Each part may add fields to the same type. */
const fields: Fields = {};
for (const part of parts)
  for (const [type, own] of Object.entries(part)) fields[type] = { ...fields[type], ...own };

let server: ReturnType<typeof graphqlServer> | undefined;
export const askStorefront = (call: Call) => (server ??= graphqlServer('storefront', fields))(call);

export const storefrontRoutes: Route[] = Object.keys(shops)
  .filter(isShop)
  .map((domain) =>
    to(`POST ${domain}/api/:version/graphql.json`, async (call) => {
      const token = call.headers['x-shopify-storefront-access-token'];
      if (token !== undefined && token !== storefrontTokenOf(domain))
        return json({ errors: [{ message: '', extensions: { code: 'UNAUTHORIZED' } }] }, 401);
      return json(await askStorefront(call));
    }),
  );
