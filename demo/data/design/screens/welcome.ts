import { heading, image, text, toCollection, toScreen, type Block, type Screen } from '../parts';
import { reviews, rooms, socials } from '../pieces';
import { makers, welcome } from './ids';
import { newGoods, saleGoods } from './shelves';

/** A dark card between the pictures. Its colors are its own, so they are read in both sets. */
const card: Block = {
  type: 'text_paragraph',
  settings: {
    background_color: '#2F5D50',
    border_radius: 20,
    margin_horizontal: 16,
    padding_vertical: 28,
    gap: 10,
  },
  elements: {
    block_heading: heading({
      title: { en: 'Eleven workshops, all known by name', de: 'Elf Werkstätten, alle mit Namen' },
      look: { color: '#FBF3E4', font_size: 22 },
    }),
    text: text(
      {
        en: 'A mill, a pottery, two joiners and a handful of stubborn people with needles. We visit each of them twice a year.',
        de: 'Eine Spinnerei, eine Töpferei, zwei Tischlereien und eine Handvoll Leute mit Nadeln und Geduld. Zweimal im Jahr besuchen wir sie alle.',
      },
      { color: '#DCE8DF' },
    ),
    image: image('banners/pottery', {
      ratio: 1.3,
      border_radius: 14,
      margin_top: 10,
      redirect_to: toScreen(makers),
    }),
  },
};

/** A calm face for the shop: a few large pictures, each with a thought and a way in. */
export const welcomeScreen: Screen = {
  id: welcome,
  type: 'home',
  name: { en: 'Home', de: 'Start' },
  icon: 'home',
  settings: { block_padding_horizontal: 16, body_padding_vertical: 8 },
  blocks: [
    {
      type: 'banner_image',
      elements: {
        image: image('banners/welcome', {
          ratio: 0.86,
          border_radius: 20,
          redirect_to: toCollection('new-in'),
        }),
        block_heading: heading({
          above: { en: 'New for winter', de: 'Neu im Winter' },
          title: { en: 'Stay in, slowly', de: 'Ganz in Ruhe' },
          look: { font_size: 34, font_weight: 800 },
        }),
        text: text({
          en: 'Warm light, good wool and a chair that knows you. Everything for a long evening at home.',
          de: 'Warmes Licht, gute Wolle und ein Sessel, der dich kennt. Alles für einen langen Abend zu Hause.',
        }),
      },
    },
    {
      type: 'quick_navigation',
      elements: {
        list_navigation: {
          settings: {
            display_type: 'slider',
            width: 64,
            height: 64,
            border_radius: 32,
            gap: 12,
            navigations: rooms,
          },
        },
      },
    },
    newGoods,
    {
      type: 'banner_image',
      elements: {
        image: image('banners/morning', { ratio: 1.33, redirect_to: toCollection('kitchen') }),
        block_heading: heading({
          title: { en: 'Breakfast takes its time', de: 'Frühstück darf dauern' },
          below: {
            en: 'Stoneware and linen for kitchen and table',
            de: 'Steingut und Leinen für Küche und Tisch',
          },
        }),
      },
    },
    card,
    saleGoods,
    {
      type: 'banner_image',
      elements: {
        image: image('banners/wardrobe', { ratio: 1.33, redirect_to: toCollection('clothing') }),
        block_heading: heading({
          title: { en: 'Wear it until it is yours', de: 'Trag es, bis es deins ist' },
          below: {
            en: 'Clothes that are better in their third winter',
            de: 'Kleidung, die im dritten Winter am schönsten ist',
          },
        }),
      },
    },
    {
      type: 'banner_image',
      elements: {
        image: image('banners/evening', { ratio: 1.33, redirect_to: toCollection('living') }),
        block_heading: heading({
          title: { en: 'Small lights, long evenings', de: 'Kleines Licht, langer Abend' },
          below: { en: 'Lamps, candles and throws', de: 'Lampen, Kerzen und Decken' },
        }),
      },
    },
    {
      type: 'banner_image',
      elements: {
        image: image('collections/gifts', { ratio: 2, redirect_to: toCollection('gifts') }),
        block_heading: heading({
          title: { en: 'For somebody you like', de: 'Für jemanden, den du magst' },
          below: {
            en: 'We wrap it and write the card',
            de: 'Wir packen es ein und schreiben die Karte',
          },
        }),
      },
    },
    {
      type: 'positive_reviews',
      elements: {
        block_heading: heading({ title: { en: 'Kind words', de: 'Liebe Worte' } }),
        list_positive_item: reviews,
      },
    },
    {
      type: 'text_paragraph',
      settings: { gap: 20 },
      elements: {
        text: text(
          {
            en: 'Free shipping from $75\nThirty days to change your mind',
            de: 'Ab 75 $ versandkostenfrei\nDreißig Tage Bedenkzeit',
          },
          { font_size: 14, text_align: 'center' },
        ),
        list_social: socials,
      },
    },
  ],
};
