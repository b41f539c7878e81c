import { shelves, type Shelf } from '../data/collections';
import { colours } from '../data/colours';
import { types, type Choice, type Goods } from '../data/goods';
import { range } from '../data/products';
import { textIn, type Text } from '../graphql/context';
import { globalId } from './globalId';
import { picturesOf, type Picture } from './pictures';

export interface Variant {
  __typename: 'ProductVariant';
  id: string;
  title: Text;
  price: number;
  compareAtPrice?: number;
  quantityAvailable: number;
  availableForSale: boolean;
  currentlyNotInStock: boolean;
  selectedOptions: { name: Text; value: Text }[];
  sku: string;
  barcode: string;
  image?: Picture;
  product: Product;
}

export interface Product {
  __typename: 'Product';
  goods: Goods;
  id: string;
  handle: string;
  title: Text;
  vendor: string;
  productType: Text;
  tags: string[];
  createdAt: string;
  availableForSale: boolean;
  totalInventory: number;
  choices: Choice[];
  variants: Variant[];
  pictures: Picture[];
}

export interface Collection extends Omit<Shelf, 'id' | 'has'> {
  __typename: 'Collection';
  id: string;
  products: Product[];
}

/** The 13 digits on the package; the last one checks the others. */
const barcode = (number: number) => {
  const digits = `400${String(number).padStart(9, '0')}`;
  const sum = [...digits].reduce((total, digit, at) => total + Number(digit) * (at % 2 ? 3 : 1), 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
};

const colourChoice = (goods: Goods): Choice[] =>
  goods.colours
    ? [{ name: { en: 'Color', de: 'Farbe' }, values: goods.colours.map((key) => colours[key]) }]
    : [];

type Picked = Choice['values'][number][];
const combinations = (choices: Choice[]): Picked[] =>
  choices.reduce<Picked[]>(
    (made, { values }) => made.flatMap((picked) => values.map((value) => [...picked, value])),
    [[]],
  );

const joined = (picked: Picked, language: string) =>
  picked.map(({ title }) => textIn(title, language)).join(' / ');

const day = 86_400_000;
const createdAt = (goods: Goods, position: number) =>
  new Date(Date.UTC(2025, 0, 7) + (position + (goods.tags.includes('new') ? 90 : 0)) * 2 * day);

export const productOf = (goods: Goods, position = 0): Product => {
  const choices = [...colourChoice(goods), ...(goods.choices ?? [])];
  const pictures = picturesOf(goods);
  const product: Product = {
    __typename: 'Product',
    goods,
    id: globalId('Product', goods.id),
    handle: goods.handle,
    title: goods.title,
    vendor: goods.vendor,
    productType: types[goods.type],
    tags: goods.tags,
    createdAt: createdAt(goods, position).toISOString(),
    availableForSale: false,
    totalInventory: 0,
    choices,
    variants: [],
    pictures,
  };
  product.variants = combinations(choices).map((picked, index) => {
    const title = choices.length
      ? { en: joined(picked, 'en'), de: joined(picked, 'de') }
      : { en: 'Default Title', de: 'Default Title' };
    const more = picked.reduce((sum, value) => sum + (value.more ?? 0), 0);
    const quantityAvailable = goods.stockOf?.[title.en] ?? goods.stock ?? 25;
    const colour = goods.colours?.findIndex((key) => colours[key] === picked[0]) ?? 0;
    return {
      __typename: 'ProductVariant',
      id: globalId('ProductVariant', goods.id * 1000 + index),
      title,
      price: goods.price + more,
      compareAtPrice: goods.was && goods.was + more,
      quantityAvailable,
      availableForSale: quantityAvailable > 0,
      currentlyNotInStock: false,
      selectedOptions: choices.length
        ? choices.map(({ name }, at) => ({ name, value: picked[at]?.title ?? '' }))
        : [{ name: 'Title', value: 'Default Title' }],
      sku: `LL-${goods.id}-${index + 1}`,
      barcode: barcode(goods.id * 1000 + index),
      image: pictures[colour],
      product,
    };
  });
  product.availableForSale = product.variants.some((variant) => variant.availableForSale);
  product.totalInventory = product.variants.reduce((sum, each) => sum + each.quantityAvailable, 0);
  return product;
};

export const products = range.map(productOf);

export const collectionOf = ({ has, id, ...shelf }: Shelf, from: Product[]): Collection => ({
  __typename: 'Collection',
  ...shelf,
  id: globalId('Collection', id),
  products: from.filter(({ goods }) => has(goods)),
});

export const collections = shelves.map((shelf) => collectionOf(shelf, products));
