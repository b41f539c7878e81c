/*
 * The goods of the garden shop and the one shelf that holds them. Every product starts from the
 * same type and vendor and adds its own id, handle, texts, price and colors.
 */
import type { Shelf } from './collections';
import type { Goods } from './goods';

/**
 * `as const` keeps 'plants' as a literal type instead of widening it to any string. It is spread
 * first in each product, so a field written there would win.
 */
const ofGarden = { type: 'plants', vendor: 'Moss & Fern' } as const;

/** What Moss & Fern sells, and nobody else. */
export const gardenRange: Goods[] = [
  {
    ...ofGarden,
    id: 901,
    handle: 'windowsill-fig',
    title: { en: 'Windowsill Fig', de: 'Feige fürs Fensterbrett' },
    about: {
      en: 'Grows two leaves a year and forgives a holiday.',
      de: 'Bekommt zwei Blätter im Jahr und verzeiht einen Urlaub.',
    },
    price: 34,
    colours: ['teal', 'salmon'],
    tags: ['new'],
  },
  {
    ...ofGarden,
    id: 902,
    handle: 'copper-can',
    title: { en: 'Copper Can', de: 'Kupferkanne' },
    about: {
      en: 'A thin spout that reaches the back row.',
      de: 'Eine dünne Tülle, die bis in die hintere Reihe reicht.',
    },
    price: 58,
    colours: ['peru'],
    tags: ['new'],
  },
  {
    ...ofGarden,
    id: 903,
    handle: 'meadow-vase',
    title: { en: 'Meadow Vase', de: 'Wiesenvase' },
    about: {
      en: 'Wide enough for what you pick on the way home.',
      de: 'Weit genug für das, was man auf dem Heimweg pflückt.',
    },
    price: 29,
    colours: ['olive', 'lavender'],
    tags: [],
  },
  {
    ...ofGarden,
    id: 904,
    handle: 'mud-boots',
    title: { en: 'Mud Boots', de: 'Matschstiefel' },
    about: {
      en: 'For puddles that look shallower than they are.',
      de: 'Für Pfützen, die flacher aussehen, als sie sind.',
    },
    price: 72,
    colours: ['goldenrod'],
    tags: [],
  },
];

export const gardenShelf: Shelf = {
  id: 91,
  handle: 'all-green',
  title: { en: 'All things green', de: 'Alles Grüne' },
  about: { en: 'Everything that we grow and make.', de: 'Alles, was wir ziehen und bauen.' },
  sortOrder: 'MANUAL',
  // Accepts whatever it is asked about and doesn't look at the vendor, so the list it is applied
  // to decides what lies on this shelf.
  has: () => true,
};
