import type { Goods } from '../data/goods';
import type { Text } from '../graphql/context';
import { globalId } from './globalId';
import { productOf, type Collection } from './catalogue';
import { picture } from './pictures';

const boxes = [
  { en: 'Storage Box', de: 'Aufbewahrungsbox' },
  { en: 'Wooden Peg', de: 'Holzklammer' },
  { en: 'Cotton Ribbon', de: 'Baumwollband' },
  { en: 'Paper Label', de: 'Papieretikett' },
  { en: 'Brass Hook', de: 'Messinghaken' },
];

/** One of them comes in more variants than Shopify gives out at a time. */
const ribbon = 997;
const sizes = (name: Text, count: number, unit: string) => ({
  name,
  values: Array.from({ length: count }, (_, at) => ({ title: `${at + 1} ${unit}` })),
});
const ribbonChoices = [
  sizes({ en: 'Length', de: 'Länge' }, 20, 'm'),
  sizes({ en: 'Width', de: 'Breite' }, 15, 'mm'),
];

const box = (number: number): Goods => {
  const { en, de } = boxes[number % boxes.length]!;
  const tail = String(number).padStart(4, '0');
  return {
    id: 10_000 + number,
    handle: `warehouse-${tail}`,
    title: { en: `${en} ${tail}`, de: `${de} ${tail}` },
    about: { en: `Number ${tail} of our shelf.`, de: `Nummer ${tail} aus unserem Regal.` },
    type: 'gifts',
    vendor: 'Linden & Loft',
    price: 1 + (number % 20),
    tags: ['warehouse'],
    stock: number % 17 ? 100 : 0,
    choices: number === ribbon ? ribbonChoices : undefined,
  };
};

/** They share a few pictures of the range. */
const pictures = ['storage-basket-ivory', 'wooden-blocks', 'gift-wrapping', 'greeting-cards'];

const thing = (_: unknown, index: number) => {
  const product = productOf(box(index + 1), index);
  const image = picture(`products/${pictures[index % pictures.length]}.webp`, product.title);
  product.pictures = [image];
  for (const variant of product.variants) variant.image = image;
  return product;
};

let made: Collection | undefined;

/**
 * A thousand small products, for trying how long lists behave. They stay out of the catalogue and
 * its search unless somebody asks for the warehouse.
 */
export const warehouse = () =>
  (made ??= {
    __typename: 'Collection',
    id: globalId('Collection', 99),
    handle: 'warehouse',
    title: { en: 'Warehouse', de: 'Lager' },
    about: { en: 'A thousand small things.', de: 'Tausend Kleinigkeiten.' },
    sortOrder: 'MANUAL',
    products: Array.from({ length: 1000 }, thing),
  });
