/*
 * Holds the showroom's blocks about collections, from the large slider down to small tags, with a
 * block of search keywords at the end. The list is built once on import and the showroom screen
 * spreads it among its other blocks, so the order here is the order there. Collections are named
 * by handle and go through `collection`, while the dots and keywords come from the shared pieces.
 */
import { collection, heading, type Block } from '../../parts';
import { keywords, slidingDot } from '../../pieces';

/**
 * Where handles are mapped with `collection` directly, `map` also hands it the index and the whole
 * array, so a second parameter added to that function would receive 0, 1, 2 here. The items of
 * `mini_collection` get their two common fields from a `map` that spreads the item last: a field
 * set on an item wins over the common one. The fifth item, 'sale', carries `visibility: false` and
 * no colors, which leaves four visible ones, two full rows at `column: 2`. The title of the last
 * block is a single key-like string, not a pair of languages.
 */
export const collections: Block[] = [
  {
    type: 'collection_slider',
    elements: {
      collection_slider: {
        settings: {
          collection_ids: ['new-in', 'clothing', 'kitchen'].map(collection),
          auto_slide: { enable: false },
        },
        elements: {
          sliding_dot: slidingDot,
          collection_item: {
            elements: {
              image: { settings: { ratio: 1.6, overlay_color: 'rgba(32, 28, 24, 0.38)' } },
              collection_name: {
                settings: {
                  position: 'inside_image',
                  position_inside_image: 'bottom',
                  font_size: 26,
                  font_weight: 700,
                  padding: 20,
                },
                elements: {
                  explore_button: {
                    settings: {
                      visible: true,
                      title: { en: 'Look around', de: 'Umsehen' },
                      background_color: '#FFFFFF',
                      text_color: '#2A2723',
                    },
                  },
                },
              },
            },
          },
        },
      },
    },
  },
  {
    type: 'collection_carousel',
    elements: {
      block_heading: heading({ title: { en: 'Collections', de: 'Kollektionen' } }),
      collection_carousel: {
        settings: { padding_horizontal: 16, gap: 12 },
        elements: { collection_item: { elements: { image: { settings: { width: 190 } } } } },
      },
    },
  },
  {
    type: 'collection_grid',
    elements: {
      block_heading: heading({ title: { en: 'A first look', de: 'Ein erster Blick' } }),
      collection_grid: { settings: { display_number_items: 3, gap: 12 } },
    },
  },
  {
    type: 'mini_collection',
    elements: {
      mini_collection: {
        settings: {
          display_type: 'grid',
          column: 2,
          gap: 8,
          show_thumbnail: true,
          collection_items: [
            {
              collection_id: collection('gifts'),
              background_color: '#F4E3D7',
              text_color: '#6B3520',
            },
            {
              collection_id: collection('bed-bath'),
              background_color: '#DFE9E6',
              text_color: '#24463C',
            },
            {
              collection_id: collection('clothing'),
              background_color: '#EFE6CC',
              text_color: '#5B4517',
            },
            {
              collection_id: collection('living'),
              background_color: '#E6DFE9',
              text_color: '#43324D',
            },
            { collection_id: collection('sale'), visibility: false },
          ].map((item) => ({ thumbnail_type: 'collection', image_adjustment: 'cover', ...item })),
        },
        elements: {
          mini_collection_item: { settings: { padding: 8, gap: 8, border_radius: 12 } },
          image: { settings: { width: 40, height: 40, border_radius: 16 } },
          text: { settings: { font_size: 14, font_weight: 600, number_of_line: 2 } },
        },
      },
    },
  },
  {
    type: 'collection_tag',
    elements: {
      collection_tag: {
        settings: {
          collection_ids: ['new-in', 'bags-accessories', 'gifts', 'sale'].map(collection),
          display_type: 'slide',
          gap: 8,
          padding: 8,
          border_radius: 20,
        },
      },
    },
  },
  {
    type: 'search_tag',
    elements: {
      block_heading: heading({ title: 'search_filter:popular_suggestions' }),
      search_tag: {
        settings: {
          keywords,
          gap: 8,
          padding: 8,
        },
      },
    },
  },
];
