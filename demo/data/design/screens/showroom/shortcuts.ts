/*
 * Two rows of shortcuts of the same block type, one with icons that lead to screens and one with
 * picture cards that lead to products. The cards start as short rows in `classics`, which `card`
 * turns into the elements the block expects.
 */
import { picture, toProduct, toScreen, type Block, type Element } from '../../parts';
import { iconShortcut } from '../../pieces';
import type { Text } from '../../../../graphql/context';
import { front } from '../ids';

/**
 * The handle finds the product, the second text its picture without the folder. Both are strings,
 * so the compiler won't notice when they are swapped.
 */
const classics: [handle: string, picture: string, title: Text, about: Text][] = [
  [
    'linen-shirt',
    'linen-shirt-tan',
    { en: 'The shirt', de: 'Das Hemd' },
    { en: 'Washed linen, cut wide', de: 'Gewaschenes Leinen, weit geschnitten' },
  ],
  [
    'ceramic-mug',
    'ceramic-mug-sienna',
    { en: 'The mug', de: 'Der Becher' },
    { en: 'Holds three espressos, or one tea', de: 'Für drei Espressi oder einen Tee' },
  ],
  [
    'lounge-chair',
    'lounge-chair-seagreen',
    { en: 'The armchair', de: 'Der Sessel' },
    { en: 'For the third chapter', de: 'Für das dritte Kapitel' },
  ],
];

/**
 * The row for the mug links to 'ceramic-mug' and shows 'products/ceramic-mug-sienna'.
 */
const card = ([handle, name, title, sub_title]: (typeof classics)[number]): Element => ({
  settings: {
    visibility: true,
    image_type: 'image',
    image_value: picture(`products/${name}`),
    title,
    sub_title,
    redirect_to: toProduct(handle),
  },
});

/**
 * In the first block `width` and `height` are numbers, in the second the width is a share, '82%',
 * and the 56 by 56 moves to the image inside the card.
 */
export const shortcuts: Block[] = [
  {
    type: 'quick_navigation',
    elements: {
      list_navigation: {
        settings: {
          gap: 12,
          width: 56,
          height: 56,
          border_radius: 18,
          navigations: [
            iconShortcut({ en: 'Home', de: 'Start' }, 'home', toScreen(front)),
            iconShortcut({ en: 'Shop', de: 'Stöbern' }, 'collection', toScreen('collections')),
            iconShortcut({ en: 'Wishlist', de: 'Merkzettel' }, 'wishlist', toScreen('wishlist')),
            iconShortcut({ en: 'Cart', de: 'Warenkorb' }, 'cart', toScreen('cart')),
          ],
        },
      },
    },
  },
  {
    type: 'quick_navigation',
    elements: {
      list_navigation: {
        settings: {
          display_type: 'card_slider',
          width: '82%',
          border_radius: 16,
          navigations: classics.map(card),
        },
        elements: { image: { settings: { width: 56, height: 56, border_radius: 10 } } },
      },
    },
  },
];
