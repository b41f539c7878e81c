import type { Text } from '../../../graphql/context';
import {
  article,
  heading,
  image,
  text,
  toPage,
  toProduct,
  type Block,
  type Screen,
} from '../parts';
import { makers } from './ids';

interface Workshop {
  name: string;
  place: Text;
  about: Text;
  banner: string;
  ratio: number;
  best: string;
}

const workshops: Workshop[] = [
  {
    name: 'Kettle Row',
    place: { en: 'Pottery, since 1974', de: 'Töpferei, seit 1974' },
    about: {
      en: 'Two people throw about ninety mugs a day. The kiln is opened on Thursdays, and nobody takes a lunch break until every handle has been tried.',
      de: 'Zwei Menschen drehen am Tag rund neunzig Becher. Donnerstags wird der Ofen geöffnet, und Pause ist erst, wenn jeder Henkel ausprobiert ist.',
    },
    banner: 'banners/pottery',
    ratio: 0.95,
    best: 'ceramic-mug',
  },
  {
    name: 'Fernhill Mill',
    place: { en: 'Wool and knitwear', de: 'Wolle und Strick' },
    about: {
      en: 'The sheep live on the hill, the looms below it. What is left of a jumper becomes a sock, and what is left of a sock goes under the roses.',
      de: 'Die Schafe leben auf dem Hügel, die Webstühle darunter. Was vom Pullover übrig bleibt, wird Socke, und was von der Socke bleibt, kommt unter die Rosen.',
    },
    banner: 'banners/mill',
    ratio: 1.32,
    best: 'lambswool-jumper',
  },
  {
    name: 'Tide & Timber',
    place: { en: 'Joinery by the harbor', de: 'Tischlerei am Hafen' },
    about: {
      en: 'Oak that has dried for four years, joints without a single screw. Each stool carries the first name of the person who made it.',
      de: 'Eiche, die vier Jahre getrocknet ist, Verbindungen ohne eine einzige Schraube. Jeder Hocker trägt den Vornamen der Person, die ihn gebaut hat.',
    },
    banner: 'banners/timber',
    ratio: 1.32,
    best: 'oak-stool',
  },
];

const portrait = ({ name, place, about, banner, ratio, best }: Workshop): Block => ({
  type: 'banner_image',
  elements: {
    image: image(banner, { ratio, redirect_to: toProduct(best) }),
    block_heading: heading({ title: name, below: place }),
    text: text(about),
  },
});

/** A second home screen: the people behind the goods. */
export const makersScreen: Screen = {
  id: makers,
  type: 'home',
  name: { en: 'Our makers', de: 'Unsere Werkstätten' },
  icon: 'memo-pad',
  settings: { block_padding_horizontal: 16, block_gap: 48 },
  blocks: [
    {
      type: 'text_paragraph',
      elements: {
        block_heading: heading({
          title: { en: 'Made by people we know', de: 'Gemacht von Leuten, die wir kennen' },
          look: { font_size: 32, font_weight: 800 },
        }),
        text: text({
          en: 'Every thing in this shop has an address and a first name behind it. These are three of them.',
          de: 'Hinter jedem Ding in diesem Laden stehen eine Adresse und ein Vorname. Hier sind drei davon.',
        }),
      },
    },
    ...workshops.map(portrait),
    {
      type: 'blog_post',
      elements: {
        block_heading: heading({
          title: { en: 'To read over tea', de: 'Zum Tee gelesen' },
        }),
        list_articles: {
          settings: {
            display_type: 'advanced',
            display_number_items: 1,
            article_ids: [
              'a-visit-to-the-pottery',
              'caring-for-linen',
              'light-for-dark-evenings',
            ].map(article),
          },
          elements: { image: { settings: { ratio: 1.5, image_adjustment: 'cover' } } },
        },
      },
    },
    {
      type: 'banner_image',
      elements: {
        block_heading: heading({
          title: { en: 'Come and see us', de: 'Komm vorbei' },
          below: {
            en: 'The door below the linden tree is open on Saturdays',
            de: 'Die Tür unter der Linde ist samstags offen',
          },
        }),
        image: image('collections/living', { ratio: 2, redirect_to: toPage('/pages/about') }),
      },
    },
  ],
};
