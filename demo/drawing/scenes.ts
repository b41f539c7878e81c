import { colours, type Colour } from '../data/colours';
import type { Goods } from '../data/goods';
import { looks } from './looks';
import { cloth, night, rail, table, type Placed } from './studio';

const walls = ['#dfe3d6', '#ead9cd', '#d9e0e2', '#ece3cf', '#e2dae0'];

/** A product by its handle, standing at a place of a table. */
export const standing = (handle: string, x: number, scale: number, colour: Colour = 'ivory') => {
  const shape = looks[handle];
  if (!shape) throw new Error(`No look for ${handle}`);
  return { shape, colour: colours[colour].hex, x, scale };
};

const companions: [handle: string, x: number, scale: number, colour?: Colour][] = [
  ['terracotta-pot', -60, 0.5],
  ['stoneware-vase', -50, 0.56, 'white'],
  ['soy-candle', -10, 0.36],
  ['ceramic-mug', -10, 0.34, 'teal'],
];

/** The product at home: on a table with some company, or spread out on a cloth. */
export const atHome = ({ handle, id, type }: Goods, colour: string, tone: string) => {
  const shape = looks[handle]!;
  if (shape.lies) return cloth(shape, colour, tone);
  const [companion = companions[0]!] = companions.slice(id % companions.length);
  const other = companion[0] === handle ? companions[(id + 1) % companions.length]! : companion;
  const scale = type === 'furniture' ? 0.94 : 0.78;
  const product: Placed = { shape, colour, x: 800 - 800 * scale + 10, scale };
  return table([standing(...other), product], walls[id % walls.length]!);
};

/** Leaves some room at both ends, since a banner is often cut to a narrower shape. */
const wide = (wall: string, height: number, ...things: Placed[]) =>
  table(
    things.map((each) => ({ ...each, x: 96 + each.x * 0.84, scale: each.scale * 0.84 })),
    wall,
    1200,
    height,
  );

/** For the upper half of a phone. */
const tall = (wall: string, ...things: Placed[]) => table(things, wall, 1000, 1160);

/** One corner of a room, seen at two times of the day. */
const corner = () => [
  standing('table-lamp', -40, 0.8, 'seagreen'),
  standing('stoneware-vase', 420, 0.7, 'sienna'),
];

/** The large pictures: of the collections, for the home screens and the journal. */
export const banners: Record<string, () => string> = {
  'banners/welcome': () =>
    tall(
      '#ead9cd',
      standing('paper-pendant', 560, 0.46),
      standing('lounge-chair', 10, 0.98, 'seagreen'),
      standing('terracotta-pot', 570, 0.56),
    ),
  'banners/room-by-day': () => tall('#d9d3c4', ...corner()),
  'banners/room-by-night': () => night(corner(), '#d9d3c4', 1000, 1160, 280),
  'banners/wardrobe': () =>
    rail(
      [
        standing('lambswool-jumper', -40, 0.72, 'ivory'),
        standing('denim-overshirt', 250, 0.72, 'navy'),
        standing('quilted-vest', 540, 0.72, 'olive'),
      ],
      '#dfe3d6',
      1000,
      760,
    ),
  'banners/pottery': () =>
    tall(
      '#d9e0e2',
      standing('stoneware-vase', -70, 0.84, 'sienna'),
      standing('stoneware-teapot', 370, 0.74, 'seagreen'),
    ),
  'banners/mill': () =>
    rail(
      [
        standing('merino-cardigan', 20, 0.74, 'gray'),
        standing('lambswool-jumper', 400, 0.74, 'maroon'),
      ],
      '#e9d9d0',
      1000,
      760,
    ),
  'banners/timber': () =>
    wide(
      '#dfe3d6',
      900,
      standing('side-table', -30, 0.84, 'peru'),
      standing('oak-stool', 480, 0.64),
      standing('wooden-blocks', 840, 0.56),
    ),
  'collections/new-in': () =>
    wide(
      walls[2]!,
      600,
      standing('watering-can', 30, 0.56, 'seagreen'),
      standing('stoneware-vase', 400, 0.62, 'sienna'),
      standing('table-lamp', 720, 0.72, 'ivory'),
    ),
  'collections/clothing': () =>
    rail(
      [
        standing('linen-shirt', 80, 0.6, 'tan'),
        standing('wrap-dress', 360, 0.6, 'sienna'),
        standing('rain-jacket', 640, 0.6, 'goldenrod'),
      ],
      walls[1]!,
      1200,
      600,
    ),
  'collections/bags-accessories': () =>
    wide(
      walls[3]!,
      600,
      standing('waxed-backpack', 20, 0.64, 'olive'),
      standing('market-basket', 380, 0.6),
      standing('canvas-sneakers', 740, 0.56, 'white'),
    ),
  'collections/kitchen': () =>
    wide(
      walls[0]!,
      600,
      standing('enamel-kettle', 10, 0.6, 'goldenrod'),
      standing('ceramic-mug', 420, 0.42, 'teal'),
      standing('serving-bowl', 680, 0.62, 'seagreen'),
    ),
  'collections/living': () =>
    wide(
      walls[1]!,
      600,
      standing('lounge-chair', 40, 0.7, 'seagreen'),
      standing('side-table', 460, 0.54, 'peru'),
      standing('terracotta-pot', 820, 0.6),
    ),
  'collections/bed-bath': () =>
    wide(
      walls[2]!,
      600,
      standing('linen-bedding', 20, 0.64, 'lightblue'),
      standing('bath-towel', 430, 0.58, 'salmon'),
      standing('olive-soap', 800, 0.46),
    ),
  'collections/gifts': () =>
    wide(
      walls[4]!,
      600,
      standing('gift-wrapping', 30, 0.62, 'ivory'),
      standing('wooden-blocks', 420, 0.56),
      standing('gift-wrapping', 790, 0.46, 'teal'),
    ),
  'collections/sale': () =>
    wide(
      '#efc9b2',
      600,
      standing('garden-lantern', 20, 0.66, 'black'),
      standing('weekender', 380, 0.6, 'tan'),
      standing('storage-jars', 780, 0.54),
    ),
  'banners/morning': () =>
    wide(
      '#ece3cf',
      900,
      standing('terracotta-pot', -40, 0.86),
      standing('stoneware-teapot', 420, 0.72, 'seagreen'),
      standing('ceramic-mug', 830, 0.44, 'sienna'),
    ),
  'banners/evening': () =>
    wide(
      '#c9b7b0',
      900,
      standing('table-lamp', 20, 0.96, 'maroon'),
      standing('soy-candle', 560, 0.5),
      standing('stoneware-vase', 820, 0.66, 'black'),
    ),
  'banners/outdoors': () =>
    wide(
      '#cfdcd8',
      900,
      standing('garden-boots', -20, 0.84, 'seagreen'),
      standing('watering-can', 460, 0.66, 'salmon'),
      standing('terracotta-pot', 860, 0.62),
    ),
  'articles/caring-for-linen': () =>
    wide(
      '#e6ddd0',
      800,
      standing('bath-towel', 60, 0.8, 'linen'),
      standing('stoneware-vase', 660, 0.78, 'white'),
    ),
  'articles/a-visit-to-the-pottery': () =>
    wide(
      '#d9e0e2',
      800,
      standing('bud-vases', 20, 0.78),
      standing('ceramic-mug', 640, 0.56, 'sienna'),
      standing('espresso-cups', 860, 0.5, 'teal'),
    ),
  'articles/light-for-dark-evenings': () =>
    wide(
      '#b9a9a6',
      800,
      standing('table-lamp', 60, 0.9, 'seagreen'),
      standing('soy-candle', 640, 0.5),
      standing('beeswax-candles', 860, 0.52),
    ),
};
