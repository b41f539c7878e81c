import { collection, image, text, toCollection, toPage, type Screen } from '../../parts';
import { countdown } from '../../pieces';
import { showroom } from '../ids';
import { collections } from './collections';
import { films } from './films';
import { notes } from './notes';
import { pictures } from './pictures';
import { shortcuts } from './shortcuts';
import { words } from './words';

/** A home screen for trying things out: with the season's, it holds every kind of block. */
export const showroomScreen: Screen = {
  id: showroom,
  type: 'home',
  name: { en: 'Showroom', de: 'Ausstellung' },
  settings: { body_padding_horizontal: 16, block_gap: 32 },
  blocks: [
    {
      type: 'announcement_bar',
      elements: {
        announcement_bar: {
          settings: {
            text: {
              en: 'Free shipping from $75, thirty days to change your mind',
              de: 'Ab 75 $ versandkostenfrei, dreißig Tage Bedenkzeit',
            },
            text_color: '#FFFFFF',
            background_color: '#2F5D50',
            animation: 'text_overflow_right',
            border_radius: 0,
            redirect_to: toPage('/policies/shipping-policy'),
          },
        },
      },
    },
    ...notes,
    ...shortcuts,
    ...pictures,
    ...collections,
    {
      type: 'countdown',
      elements: {
        countdown_timer: countdown({ en: 'Open until', de: 'Geöffnet bis' }, { border_radius: 0 }),
      },
    },
    {
      type: 'product_grid',
      category: 'products',
      settings: { hidden_view_all: true },
      elements: {
        block_heading: {},
        product_grid: {
          settings: {
            collection_id: collection('living'),
            no_of_product: 6,
            play_video_first: true,
            gap: 12,
          },
        },
      },
    },
    ...films,
    ...words,
    {
      // shows on the first three days of the year only
      type: 'text_paragraph',
      schedule: {
        time_to_show: { is_enabled: true, date: '2030-01-01', time: '00:00' },
        time_to_hide: { is_enabled: true, date: '2030-01-04', time: '00:00' },
        timezone: '(GMT-05:00) New York',
      },
      elements: { text: text({ en: 'Happy new year!', de: 'Frohes neues Jahr!' }) },
    },
    {
      type: 'banner_image',
      visibility: false,
      elements: { image: image('banners/outdoors', { redirect_to: toCollection('living') }) },
    },
  ],
};
