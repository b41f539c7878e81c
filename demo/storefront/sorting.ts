import { textIn } from '../graphql/context';
import type { SortOrder } from '../data/collections';
import type { Product } from './catalogue';

type Compare = (a: Product, b: Product, language: string) => number;

const lowestPrice = ({ variants }: Product) => Math.min(...variants.map(({ price }) => price));
const byTitle: Compare = (a, b, language) =>
  textIn(a.title, language).localeCompare(textIn(b.title, language), language);
const byDate: Compare = (a, b) => a.createdAt.localeCompare(b.createdAt);
const byPrice: Compare = (a, b) => lowestPrice(a) - lowestPrice(b);

const orders: Record<string, Compare> = {
  BEST_SELLING: (a, b) => (b.goods.rating?.[1] ?? 0) - (a.goods.rating?.[1] ?? 0),
  CREATED: byDate,
  CREATED_AT: byDate,
  ID: (a, b) => a.goods.id - b.goods.id,
  PRICE: byPrice,
  PRODUCT_TYPE: (a, b) => a.goods.type.localeCompare(b.goods.type),
  TITLE: byTitle,
  UPDATED_AT: byDate,
  VENDOR: (a, b) => a.vendor.localeCompare(b.vendor),
};

const standing: Record<SortOrder, [key: string, reverse?: boolean]> = {
  ALPHA_ASC: ['TITLE'],
  ALPHA_DESC: ['TITLE', true],
  BEST_SELLING: ['BEST_SELLING'],
  CREATED: ['CREATED'],
  CREATED_DESC: ['CREATED', true],
  MANUAL: ['MANUAL'],
  PRICE_ASC: ['PRICE'],
  PRICE_DESC: ['PRICE', true],
};

interface Order {
  sortKey?: string | null;
  reverse?: boolean | null;
}

/** A key without an order of its own, such as RELEVANCE or MANUAL, keeps the list as it stands. */
export const sorted = (list: Product[], { sortKey, reverse }: Order, language: string) => {
  const compare = orders[sortKey ?? ''];
  const result = compare ? list.toSorted((a, b) => compare(a, b, language)) : [...list];
  return reverse ? result.reverse() : result;
};

/** A collection's products come in the order that the merchant chose, unless the shopper wants another. */
export const sortedShelf = (
  list: Product[],
  order: Order,
  sortOrder: SortOrder,
  language: string,
) => {
  if (order.sortKey && order.sortKey !== 'COLLECTION_DEFAULT') return sorted(list, order, language);
  const [sortKey, reverse = false] = standing[sortOrder];
  return sorted(list, { sortKey, reverse: reverse !== (order.reverse ?? false) }, language);
};
