import type { Text } from '../graphql/context';
import type { Colour } from './colours';

/** One product of the shop, as its merchant would describe it. */
export interface Goods {
  /** Ends its global id; never changes. */
  id: number;
  handle: string;
  title: Text;
  about: Text;
  /** More about it, below the first paragraph, in HTML. */
  details?: Text;
  type: GoodsType;
  vendor: Vendor;
  /** In US dollars. */
  price: number;
  /** The price before it was reduced. */
  was?: number;
  colours?: Colour[];
  /** A second and a third choice. */
  choices?: Choice[];
  tags: string[];
  /** Pieces of each variant, 25 when left out. */
  stock?: number;
  /** Pieces of single variants, by their English titles: "Navy / M". */
  stockOf?: Record<string, number>;
  /** Average stars and how many people gave them. */
  rating?: [average: number, count: number];
  video?: boolean;
}

/** `more` is added to the price. */
export interface Choice {
  name: Text;
  values: { title: Text; more?: number }[];
}

const vendors = [
  'Linden & Loft',
  'Fernhill Mill',
  'Kettle Row',
  'Studio Wren',
  'Tide & Timber',
  'Moss & Fern',
] as const;
type Vendor = (typeof vendors)[number];

export const types = {
  shirts: { en: 'Shirts', de: 'Hemden & Shirts' },
  knitwear: { en: 'Knitwear', de: 'Strick' },
  trousers: { en: 'Trousers', de: 'Hosen' },
  dresses: { en: 'Dresses & Skirts', de: 'Kleider & Röcke' },
  jackets: { en: 'Jackets', de: 'Jacken' },
  shoes: { en: 'Shoes', de: 'Schuhe' },
  bags: { en: 'Bags', de: 'Taschen' },
  accessories: { en: 'Accessories', de: 'Accessoires' },
  tableware: { en: 'Tableware', de: 'Geschirr' },
  cookware: { en: 'Cookware', de: 'Küchenhelfer' },
  textiles: { en: 'Home Textiles', de: 'Heimtextilien' },
  furniture: { en: 'Furniture', de: 'Möbel' },
  lighting: { en: 'Lighting', de: 'Licht' },
  decoration: { en: 'Decoration', de: 'Dekoration' },
  plants: { en: 'Plants & Pots', de: 'Pflanzen & Töpfe' },
  bath: { en: 'Bath', de: 'Bad' },
  paper: { en: 'Paper', de: 'Papier' },
  gifts: { en: 'Gifts', de: 'Geschenke' },
} satisfies Record<string, Text>;
export type GoodsType = keyof typeof types;

export const sizes = (...values: string[]): Choice => ({
  name: { en: 'Size', de: 'Größe' },
  values: values.map((title) => ({ title })),
});
export const clothesSizes = sizes('XS', 'S', 'M', 'L', 'XL');
