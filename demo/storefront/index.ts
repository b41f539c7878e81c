import { customerFields } from '../accounts/classic';
import { cartFields } from '../cart/fields';
import { storefrontToken } from '../data/shop';
import { graphqlServer, type Fields } from '../graphql/engine';
import { hosts } from '../hosts';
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

export const storefrontRoutes: Route[] = [
  to(`POST ${hosts.shop}/api/:version/graphql.json`, async (call) => {
    const token = call.headers['x-shopify-storefront-access-token'] ?? storefrontToken;
    if (token !== storefrontToken)
      return json({ errors: [{ message: '', extensions: { code: 'UNAUTHORIZED' } }] }, 401);
    return json(await askStorefront(call));
  }),
];
