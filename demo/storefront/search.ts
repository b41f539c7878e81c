import { textIn, type Text } from '../graphql/context';
import type { Product } from './catalogue';
import { sold } from './sold';
import { warehouse } from './warehouse';

const both = (text: Text) => `${textIn(text, 'en')} ${textIn(text, 'de')}`.toLowerCase();

const compare: Record<string, (a: number, b: number) => boolean> = {
  '>': (a, b) => a > b,
  '>=': (a, b) => a >= b,
  '<': (a, b) => a < b,
  '<=': (a, b) => a <= b,
  '': (a, b) => a === b,
};

/** The fields that a search may name, as in "tag:linen" or "variants.price:>0". */
const fields: Record<string, (product: Product, value: string) => boolean> = {
  available_for_sale: (product, value) => String(product.availableForSale) === value,
  'variants.price': ({ variants }, value) => {
    const [, sign = '', amount] = /^([<>]=?)?(.*)$/.exec(value) ?? [];
    return variants.some(({ price }) => compare[sign]!(price, Number(amount)));
  },
  tag: ({ tags }, value) => tags.includes(value),
  tag_not: ({ tags }, value) => !tags.includes(value),
  product_type: ({ productType }, value) => both(productType).includes(value.toLowerCase()),
  vendor: ({ vendor }, value) => vendor.toLowerCase() === value.toLowerCase(),
  title: ({ title }, value) => both(title).includes(value.toLowerCase()),
};

/** How well a product answers one word; 0 when it does not. */
const relevance = ({ goods, productType, title, vendor }: Product, word: string) => {
  if (both(title).includes(word)) return 3;
  if (goods.tags.some((tag) => tag.includes(word)) || both(productType).includes(word)) return 2;
  return vendor.toLowerCase().includes(word) || both(goods.about).includes(word) ? 1 : 0;
};

/**
 * The products for a search text: words, with or without stars, and fields joined by "AND". The best
 * answers come first.
 */
export const found = (query: string | null | undefined): Product[] => {
  const terms = (query ?? '').match(/[\w.]+:"[^"]*"|[^\s"]+/g) ?? [];
  const wanted = terms
    .filter((term) => term !== 'AND')
    .map((term) => term.replaceAll('*', '').toLowerCase())
    .filter(Boolean);
  const { products } = sold();
  const from = /warehouse|lager/i.test(query ?? '')
    ? [...products, ...warehouse().products]
    : products;
  const scored = from.map((product) => {
    const scores = wanted.map((term) => {
      const [, name = '', value = ''] = /^([\w.]+):"?([^"]*)"?$/.exec(term) ?? [];
      const test = fields[name];
      return test ? Number(test(product, value)) : relevance(product, term);
    });
    return { product, score: scores.includes(0) ? 0 : scores.reduce((sum, each) => sum + each, 1) };
  });
  return scored
    .filter(({ score }) => score > 0)
    .toSorted((a, b) => b.score - a.score)
    .map(({ product }) => product);
};

/** The products that resemble one: of its type first, then those that share its tags. */
export const related = (product: Product) => {
  const likeness = ({ goods }: Product) =>
    (goods.type === product.goods.type ? 3 : 0) +
    goods.tags.filter((tag) => product.tags.includes(tag)).length;
  return sold()
    .products.filter((each) => each !== product && each.availableForSale && each.goods.price > 0)
    .toSorted((a, b) => likeness(b) - likeness(a))
    .slice(0, 10);
};
