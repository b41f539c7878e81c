import { sizes, type Goods } from '../goods';
import { beddingDetails } from './details';

export const bath: Goods[] = [
  {
    id: 501,
    handle: 'bath-towel',
    title: { en: 'Bath Towel', de: 'Badetuch' },
    about: {
      en: 'Long cotton loops that drink up water and dry by the next morning. With a hanger on each side.',
      de: 'Lange Baumwollschlingen, die das Wasser aufsaugen und bis zum nächsten Morgen trocken sind. Mit einem Aufhänger an jeder Seite.',
    },
    type: 'bath',
    vendor: 'Fernhill Mill',
    price: 29,
    colours: ['white', 'lightblue', 'salmon'],
    choices: [
      {
        name: { en: 'Size', de: 'Größe' },
        values: [{ title: '50 × 100 cm' }, { title: '70 × 140 cm', more: 12 }],
      },
    ],
    tags: ['cotton', 'basics'],
    rating: [4.7, 151],
  },
  {
    id: 502,
    handle: 'waffle-robe',
    title: { en: 'Waffle Robe', de: 'Waffel-Bademantel' },
    about: {
      en: 'Light cotton in small squares, with pockets for cold hands and a loop on both sides for the belt.',
      de: 'Leichte Baumwolle in kleinen Quadraten, mit Taschen für kalte Hände und einer Schlaufe auf jeder Seite für den Gürtel.',
    },
    type: 'bath',
    vendor: 'Fernhill Mill',
    price: 86,
    was: 99,
    colours: ['white', 'seagreen'],
    choices: [sizes('S', 'M', 'L')],
    tags: ['cotton', 'gift'],
    rating: [4.6, 71],
  },
  {
    id: 503,
    handle: 'linen-bedding',
    title: { en: 'Linen Bedding', de: 'Leinenbettwäsche' },
    about: {
      en: 'Stonewashed, with hidden buttons. Cool in July, warm in January, creased and proud of it.',
      de: 'Steingewaschen, mit verdeckten Knöpfen. Kühl im Juli, warm im Januar, zerknittert und stolz darauf.',
    },
    details: beddingDetails,
    type: 'bath',
    vendor: 'Linden & Loft',
    price: 139,
    colours: ['linen', 'lightblue', 'sienna'],
    choices: [
      {
        name: { en: 'Set', de: 'Set' },
        values: [
          { title: { en: 'Single', de: 'Einzelbett' } },
          { title: { en: 'Double', de: 'Doppelbett' }, more: 90 },
        ],
      },
      {
        name: { en: 'Pillow', de: 'Kissen' },
        values: [{ title: '50 × 70 cm' }, { title: '80 × 80 cm' }],
      },
    ],
    tags: ['linen', 'bestseller'],
    stock: 10,
    stockOf: { 'Sienna / Double / 80 × 80 cm': 0 },
    rating: [4.7, 167],
  },
  {
    id: 504,
    handle: 'olive-soap',
    title: { en: 'Olive Soap', de: 'Olivenseife' },
    about: {
      en: 'Olive oil, water, salt and eight weeks of patience. Two bars, wrapped in paper.',
      de: 'Olivenöl, Wasser, Salz und acht Wochen Geduld. Zwei Stücke, in Papier gewickelt.',
    },
    type: 'bath',
    vendor: 'Kettle Row',
    price: 11,
    choices: [
      {
        name: { en: 'Scent', de: 'Duft' },
        values: [
          { title: { en: 'Lavender', de: 'Lavendel' } },
          { title: { en: 'Lemon', de: 'Zitrone' } },
          { title: { en: 'Unscented', de: 'Ohne Duft' } },
        ],
      },
    ],
    tags: ['gift', 'basics'],
    stock: 80,
    rating: [4.8, 139],
  },
  {
    id: 505,
    handle: 'hot-water-bottle',
    title: { en: 'Hot Water Bottle', de: 'Wärmflasche' },
    about: {
      en: 'Natural rubber in a jumper of its own. Also works against Mondays.',
      de: 'Naturkautschuk im eigenen Pullover. Hilft auch gegen Montage.',
    },
    type: 'bath',
    vendor: 'Fernhill Mill',
    price: 37,
    colours: ['ivory', 'maroon'],
    tags: ['wool', 'winter', 'gift'],
    rating: [4.9, 95],
  },
];
