import { collection, heading, image, text, toCollection, type Screen } from '../parts';
import { front } from './ids';

/** The shop's first face: a few large pictures, each with a thought and a way in. */
export const frontScreen: Screen = {
  id: front,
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
          title: { en: 'Stay in, slowly', de: 'Drinnen, ganz in Ruhe' },
          look: { font_size: 34, font_weight: 800 },
        }),
        text: text({
          en: 'Warm light, good wool and a chair that knows you. Everything you need for a long evening at home.',
          de: 'Warmes Licht, gute Wolle und ein Sessel, der dich kennt. Alles für einen langen Abend zu Hause.',
        }),
      },
    },
    {
      type: 'product_carousel',
      category: 'products',
      elements: {
        block_heading: heading({
          title: { en: 'Fresh from the makers', de: 'Frisch aus der Werkstatt' },
        }),
        product_carousel: {
          settings: { collection_id: collection('new-in'), no_of_product: 8, gap: 14 },
        },
      },
    },
    {
      type: 'product_grid',
      category: 'products',
      elements: {
        block_heading: heading({
          title: { en: 'A little less today', de: 'Heute etwas günstiger' },
          below: { en: 'While they last', de: 'Solange der Vorrat reicht' },
        }),
        product_grid: {
          settings: {
            collection_id: collection('sale'),
            no_of_product: 6,
            column: 2,
            gap: 14,
            play_video_first: true,
          },
        },
      },
    },
  ],
};
