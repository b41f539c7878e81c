/*
 * Sorts goods into the shop's collections by rule rather than by lists of members. A shelf pairs
 * the texts and sort order of a collection with a predicate that is asked about one product at a
 * time. The predicates come from two small factories, one for types and one for tags, or are
 * written in place. They are independent of one another, so a shirt tagged `new` is on both
 * `new-in` and `clothing`, while goods that no predicate accepts are on no shelf.
 */
import type { Text } from '../graphql/context';
import type { Goods, GoodsType } from './goods';

export type SortOrder =
  | 'BEST_SELLING'
  | 'ALPHA_ASC'
  | 'ALPHA_DESC'
  | 'CREATED'
  | 'CREATED_DESC'
  | 'MANUAL'
  | 'PRICE_ASC'
  | 'PRICE_DESC';

export interface Shelf {
  id: number;
  /**
   * Links and menu entries find a shelf by this text and fail while loading if there is none, so
   * whoever renames one has to change its users too.
   */
  handle: string;
  title: Text;
  about: Text;
  sortOrder: SortOrder;
  has: (goods: Goods) => boolean;
}

/**
 * Builds a predicate that accepts goods of one of the given types: `ofType('bags', 'shoes')` takes
 * a product of type `shoes` and refuses one of type `bath`.
 */
const ofType =
  (...types: GoodsType[]) =>
  ({ type }: Goods) =>
    types.includes(type);
/**
 * Compares whole tags, case included: `tagged('gift')` does not accept goods whose tag is `gifts`.
 */
const tagged =
  (tag: string) =>
  ({ tags }: Goods) =>
    tags.includes(tag);

/** The shop's collections, in the order of its menu. */
export const shelves: Shelf[] = [
  {
    id: 1,
    handle: 'new-in',
    title: { en: 'New In', de: 'Neu da' },
    about: {
      en: 'Fresh from our makers: what arrived this season.',
      de: 'Frisch aus den Werkstätten: was in dieser Saison dazugekommen ist.',
    },
    sortOrder: 'CREATED_DESC',
    has: tagged('new'),
  },
  {
    id: 2,
    handle: 'clothing',
    title: { en: 'Clothing', de: 'Kleidung' },
    about: {
      en: 'Linen, wool and organic cotton for every day, cut to last longer than a season.',
      de: 'Leinen, Wolle und Bio-Baumwolle für jeden Tag, gemacht für mehr als eine Saison.',
    },
    sortOrder: 'BEST_SELLING',
    has: ofType('shirts', 'knitwear', 'trousers', 'dresses', 'jackets'),
  },
  {
    id: 3,
    handle: 'bags-accessories',
    title: { en: 'Bags & Accessories', de: 'Taschen & Accessoires' },
    about: {
      en: 'What you carry, wear on your feet and pull over your ears.',
      de: 'Was du trägst, an den Füßen hast und dir über die Ohren ziehst.',
    },
    sortOrder: 'MANUAL',
    has: ofType('bags', 'accessories', 'shoes'),
  },
  {
    id: 4,
    handle: 'kitchen',
    title: { en: 'Kitchen & Table', de: 'Küche & Tisch' },
    about: {
      en: 'Stoneware, wood and linen for long breakfasts and quick suppers.',
      de: 'Steingut, Holz und Leinen für lange Frühstücke und schnelle Abendessen.',
    },
    sortOrder: 'BEST_SELLING',
    has: ofType('tableware', 'cookware'),
  },
  {
    id: 5,
    handle: 'living',
    title: { en: 'Living', de: 'Wohnen' },
    about: {
      en: 'Light, wool and wood that make a room yours.',
      de: 'Licht, Wolle und Holz, die einen Raum zu deinem machen.',
    },
    sortOrder: 'MANUAL',
    has: ofType('textiles', 'furniture', 'lighting', 'decoration', 'plants'),
  },
  {
    id: 6,
    handle: 'bed-bath',
    title: { en: 'Bed & Bath', de: 'Bett & Bad' },
    about: {
      en: 'Soft things for the first and the last minutes of the day.',
      de: 'Weiches für die ersten und die letzten Minuten des Tages.',
    },
    sortOrder: 'ALPHA_ASC',
    has: ofType('bath'),
  },
  {
    id: 7,
    handle: 'gifts',
    title: { en: 'Gifts', de: 'Geschenke' },
    about: {
      en: 'Small and large surprises, from ten dollars up.',
      de: 'Kleine und große Überraschungen.',
    },
    sortOrder: 'PRICE_ASC',
    has: tagged('gift'),
  },
  {
    id: 8,
    handle: 'sale',
    title: { en: 'Sale', de: 'Sale' },
    about: {
      en: 'Last pieces and last season, at smaller prices.',
      de: 'Letzte Stücke und letzte Saison, zu kleineren Preisen.',
    },
    sortOrder: 'BEST_SELLING',
    // Asks whether there is a value, not whether it is truthy, so a `was` of 0 would count as
    // well.
    has: ({ was }) => was !== undefined,
  },
];
