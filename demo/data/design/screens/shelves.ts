/*
 * Two finished product blocks, a slider and a grid, kept as constants for the front screen to put
 * among its pictures. Both are plain data, built once on import.
 */
import { collection, heading, type Block } from '../parts';

/** Products between the pictures of the front screen. */
export const newGoods: Block = {
  type: 'product_slider',
  category: 'products',
  elements: {
    block_heading: heading({
      title: { en: 'Fresh from the makers', de: 'Frisch aus der Werkstatt' },
    }),
    product_carousel: {
      settings: { collection_id: collection('new-in'), no_of_product: 8, gap: 14 },
    },
  },
};

/**
 * Six products in two columns fill three whole rows, so an odd number would leave a hole in the
 * last one.
 */
export const saleGoods: Block = {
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
};
