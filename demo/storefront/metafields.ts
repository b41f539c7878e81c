import { materials } from '../data/materials';
import { textIn } from '../graphql/context';
import type { Field } from '../graphql/engine';
import type { Product } from './catalogue';

const materialOf = ({ tags }: Product) => tags.map((tag) => materials[tag]).find(Boolean);

/** The fields that the merchant and the shop's review app added to the products. */
const values: Record<string, (product: Product, language: string) => string | undefined> = {
  'reviews.rating': ({ goods: { rating } }) =>
    rating && JSON.stringify({ value: String(rating[0]), scale_min: '1.0', scale_max: '5.0' }),
  'reviews.rating_count': ({ goods: { rating } }) => rating && String(rating[1]),
  'custom.material': (product, language) => textIn(materialOf(product)?.title ?? '', language),
  'custom.care': (product, language) => textIn(materialOf(product)?.care ?? '', language),
};

const metafield: Field = (product: Product, { namespace = 'custom', key }, { language }) => {
  const value = values[`${namespace}.${key}`]?.(product, language);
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
