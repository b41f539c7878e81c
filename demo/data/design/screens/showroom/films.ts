/*
 * Blocks that play or show media: products with video, two plain videos, a clip given by its
 * address and a grid of square pictures.
 */
import { collection, heading, type Block } from '../../parts';

/**
 * In a video `id` the part before the colon names the platform and the rest the film. The second
 * one sets nothing else, so muting, controls and width are left open.
 */
export const films: Block[] = [
  {
    type: 'shoppable_video',
    elements: {
      block_heading: heading({ title: { en: 'The mug, in motion', de: 'Der Becher, bewegt' } }),
      shoppable_video: { settings: { collection_id: collection('kitchen') } },
    },
  },
  {
    type: 'video',
    elements: {
      video_banner: {
        settings: { id: 'youtube:lindenLoft1', mute: true, controls: true, full_width: true },
      },
    },
  },
  { type: 'video', elements: { video_banner: { settings: { id: 'dailymotion:x8linden' } } } },
  {
    type: 'tiktok',
    elements: {
      tiktok: { settings: { video_url: 'https://www.tiktok.com/@lindenandloft/video/7301' } },
    },
  },
  {
    type: 'instagram',
    elements: {
      block_heading: heading({ title: '@lindenandloft' }),
      instagram_image: {
        settings: { column: 3, gap: 4 },
        elements: {
          image: { settings: { ratio: 1, border_radius: 6, image_adjustment: 'cover' } },
        },
      },
    },
  },
];
