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

/** Whether one letter is wrong, missing or too many, or two have changed places: behind the fourth. */
const isMisspelt = (typed: string, word: string) => {
  const least = Math.min(typed.length, word.length);
  let start = 0;
  while (start < least && typed[start] === word[start]) start += 1;
  let end = 0;
  while (end < least - start && typed.at(-1 - end) === word.at(-1 - end)) end += 1;
  const [wrong, right] = [typed, word].map((text) => text.slice(start, text.length - end));
  const isSwapped = wrong!.length === 2 && wrong === [...right!].toReversed().join('');
  return start >= 4 && (isSwapped || Math.max(wrong!.length, right!.length) < 2);
};

/** Shopify forgives typing errors in these fields alone. */
const isMeant = ({ productType, title, variants, vendor }: Product, typed: string) =>
  [title, productType, vendor, ...variants.map((variant) => variant.title)]
    .flatMap((text) => both(text).split(/[^\p{L}\d]+/u))
    .some((word) => isMisspelt(typed, word));

/**
 * The products for a search text: words, with or without stars, and fields joined by "AND". The best
 * answers come first. Typing errors are forgiven where the text is nothing but words.
 */
export const found = (query: string | null | undefined): Product[] => {
  const terms = (query ?? '').match(/[\w.]+:"[^"]*"|[^\s"]+/g) ?? [];
  const wanted = terms
    .filter((term) => term !== 'AND')
    .map((term) => term.replaceAll('*', '').toLowerCase())
    .filter(Boolean);
  const isPlain = !/[*:"]/.test(query ?? '');
  const { products } = sold();
  const from = /warehouse|lager/i.test(query ?? '')
    ? [...products, ...warehouse().products]
    : products;
  const scored = from.map((product) => {
    const scores = wanted.map((term) => {
      const [, name = '', value = ''] = /^([\w.]+):"?([^"]*)"?$/.exec(term) ?? [];
      const test = fields[name];
      if (test) return Number(test(product, value));
      return relevance(product, term) || Number(isPlain && isMeant(product, term));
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
