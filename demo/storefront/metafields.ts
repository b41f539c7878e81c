import { materials } from '../data/materials';
import { textIn, type Context } from '../graphql/context';
import type { Field } from '../graphql/engine';
import type { Product } from './catalogue';
import { productBy } from './lookup';
import { cdnAddress } from './pictures';

const materialOf = ({ tags }: Product) => tags.map((tag) => materials[tag]).find(Boolean);

/** The same article in several patterns, each a product of its own. */
const cushions = ['linen-cushion', 'striped-cushion'];

/** What the app for such articles writes into each of them. */
function siblingsOf({ handle: own }: Product, context: Context) {
  if (!cushions.includes(own)) return undefined;
  const swatches = cushions
    .flatMap((handle) => productBy({ handle }) ?? [])
    .map(({ handle, pictures, availableForSale }) => ({
      handle,
      image: pictures[0] && cdnAddress(pictures[0].file, context),
      out_of_stock: !availableForSale,
    }));
  const option_name = textIn({ en: 'Pattern', de: 'Muster' }, context.language);
  return JSON.stringify([{ group_id: 'cushions', option_name, swatches }]);
}

/** The fields that the merchant and the shop's outside apps added to the products. */
const values: Record<string, (product: Product, context: Context) => string | undefined> = {
  'reviews.rating': ({ goods: { rating } }) =>
    rating && JSON.stringify({ value: String(rating[0]), scale_min: '1.0', scale_max: '5.0' }),
  'reviews.rating_count': ({ goods: { rating } }) => rating && String(rating[1]),
  'pl_swatches.groups': siblingsOf,
  'custom.material': (product, { language }) => textIn(materialOf(product)?.title ?? '', language),
  'custom.care': (product, { language }) => textIn(materialOf(product)?.care ?? '', language),
};

const metafield: Field = (product: Product, { namespace = 'custom', key }, context) => {
  const value = values[`${namespace}.${key}`]?.(product, context);
  const type = key === 'rating' ? 'rating' : 'single_line_text_field';
  return value ? { namespace, key, value, type } : null;
};

export const metafieldsOfProduct: Record<string, Field> = {
  metafield,
  metafields: (product, { identifiers }, context) =>
    identifiers.map((wanted: object) => metafield(product, wanted, context)),
};

/** For everything that has none. */
export const noMetafields: Record<string, Field> = {
  metafield: () => null,
  metafields: (_, { identifiers }) => identifiers.map(() => null),
};
