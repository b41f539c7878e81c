/*
 * Offers ready-made parts from which the screens are composed: pictures, shortcuts, search words,
 * a countdown, customer reviews and links to social networks. Functions are for parts that vary
 * from screen to screen, constants for those that are the same wherever they are used. Products
 * and collections are given by handle and turned into ids while the module loads, so a wrong
 * handle throws right then.
 */
import type { Text } from '../../graphql/context';
import { range } from '../products';
import { praise } from '../reviews';
import { picture, product, toCollection, type Element, type Settings } from './parts';

/** Pictures that a slider, a grid or a carousel shows. */
export const images = (pictures: Record<string, Settings>) =>
  Object.entries(pictures).map(([name, settings]) => ({
    settings: { image_url: picture(name), image_adjustment: 'cover', ...settings },
  }));

/** A shortcut with a picture of its own. */
export const shortcut = (title: Text, name: string, redirect_to: string): Element => ({
  settings: {
    visibility: true,
    title,
    image_type: 'image',
    image_value: picture(name),
    redirect_to,
  },
});

/** A shortcut with one of the app's own icons. */
export const iconShortcut = (title: Text, glyph: string, redirect_to: string): Element => ({
  settings: { visibility: true, title, image_type: 'system', image_value: glyph, redirect_to },
});

/**
 * The picture's name carries a colour where the product comes in colours, as in
 * `table-lamp-seagreen`, and none where it does not, as in `market-basket`. It has to fit an
 * existing file, which the data test checks for whatever ends up in the design.
 */
export const rooms = [
  shortcut({ en: 'New in', de: 'Neu' }, 'products/table-lamp-seagreen', toCollection('new-in')),
  shortcut(
    { en: 'Clothing', de: 'Kleidung' },
    'products/linen-shirt-tan',
    toCollection('clothing'),
  ),
  shortcut(
    { en: 'Kitchen', de: 'Küche' },
    'products/enamel-kettle-goldenrod',
    toCollection('kitchen'),
  ),
  shortcut(
    { en: 'Living', de: 'Wohnen' },
    'products/lounge-chair-seagreen',
    toCollection('living'),
  ),
  shortcut(
    { en: 'Bed & bath', de: 'Bett & Bad' },
    'products/waffle-robe-white',
    toCollection('bed-bath'),
  ),
  shortcut(
    { en: 'Bags', de: 'Taschen' },
    'products/market-basket',
    toCollection('bags-accessories'),
  ),
  shortcut({ en: 'Gifts', de: 'Geschenke' }, 'products/wooden-blocks', toCollection('gifts')),
];

/** What people search for here. */
export const keywords: Text[] = [
  { en: 'linen', de: 'Leinen' },
  { en: 'mug', de: 'Becher' },
  { en: 'wool', de: 'Wolle' },
  { en: 'lamp', de: 'Leuchte' },
  { en: 'basket', de: 'Korb' },
  { en: 'gift', de: 'Geschenk' },
];

/**
 * The date in UTC, as in `2025-12-18`, to agree with the time zone that the countdown names.
 */
const today = () => new Date().toISOString().slice(0, 10);

/** Begins anew each day, so there is always some time left. */
export const countdown = (title: Text, settings: Settings = {}): Element => ({
  settings: {
    // A function, so that the day is worked out when it is called and not once at loading, which
    // would let a long-running server fall behind. It has to be called before the design is sent,
    // since JSON leaves functions out. With 84 hours from midnight, 66 are left at 18:00 UTC, and
    // never fewer than 60.
    start_time: () => ({ date: today(), time: '00:00', timezone: '(GMT+00:00) Dublin, Lisbon' }),
    duration: { days: 3, hours: 12 },
    background_color: '#A9512F',
    padding: 20,
    gap: 8,
    ...settings,
  },
  elements: {
    title: {
      settings: {
        value: title,
        color: '#FFFFFF',
        font_size: 20,
        font_weight: 700,
        text_align: 'center',
        margin_bottom: 14,
      },
    },
    time: { settings: { font_size: 26, font_weight: 700, padding_vertical: 8 } },
    description: { settings: { font_size: 10, font_weight: 600 } },
  },
});

/**
 * Shows a product in the first of its colours: `linen-shirt` with `tan` in front gives
 * `products/linen-shirt-tan`. Without colours the filter drops the undefined part, so no dash is
 * left at the end.
 */
const thumbnail = (handle: string) => {
  const [colour] = range.find((each) => each.handle === handle)?.colours ?? [];
  return picture(`products/${[handle, colour].filter(Boolean).join('-')}`);
};

/**
 * Joins each review with its product. `product` throws on an unknown handle before the title is
 * looked up, which is why the assertion there holds. `on` has to be a bare date, as the time of
 * day is appended to it.
 */
export const reviews: Element = {
  settings: {
    show_product_info: true,
    show_review: true,
    show_user_info: true,
    gap: 12,
    items: praise.map(({ handle, by, on, stars, text }) => ({
      visibility: true,
      product_id: product(handle),
      product_thumbnail: thumbnail(handle),
      product_name: range.find((each) => each.handle === handle)!.title,
      rating: String(stars),
      content: text,
      user_name: by,
      created_at: `${on}T09:00:00Z`,
    })),
  },
  elements: {
    product_info: { settings: { font_size: 11, font_weight: 600 } },
    review: { settings: { font_size: 15 } },
    user_info: { settings: { font_size: 13, font_weight: 600 } },
    data_info: { settings: { font_size: 12 } },
  },
};

const channel = (type: string, redirect_to: string) => ({
  settings: { type, visibility: true, redirect_to },
});

/**
 * Listed in the order in which they are to appear.
 */
export const socials: Element = {
  settings: {
    width: 36,
    gap: 20,
    socials: [
      channel('instagram', 'https://www.instagram.com/'),
      channel('tiktok', 'https://www.tiktok.com/'),
      channel('youtube', 'https://www.youtube.com/'),
      channel('facebook', 'https://www.facebook.com/'),
      channel('x', 'https://x.com/'),
    ],
  },
};

/**
 * One object for all its users: spread it to vary a setting, since a change in place would show in
 * the others.
 */
export const slidingDot: Element = {
  settings: { enable: true, width: 7, color: '#FFFFFF', gap: 3 },
};
