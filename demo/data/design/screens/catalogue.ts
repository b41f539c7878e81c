import { collection, heading, text, type Block, type Element, type Screen } from '../parts';
import { keywords } from '../pieces';

const results: Block = {
  type: 'product_search_result',
  elements: { product_search_result: { settings: { number_of_columns: 2, gap_vertical: 24 } } },
};

const liked: Block = {
  type: 'product_slider',
  category: 'products',
  elements: {
    block_heading: heading({ title: { en: 'People like these', de: 'Das mögen viele' } }),
    product_carousel: {
      settings: { collection_id: collection('gifts'), no_of_product: 8, gap: 12 },
    },
  },
};

/** Wide pictures, one below the other. */
const wideTiles: Element = {
  settings: { gap: 8 },
  elements: {
    image: { settings: { ratio: 2 } },
    collection_name: {
      settings: { font_size: 20, font_weight: 700 },
      elements: { collection_description: { settings: { visible: true } } },
    },
  },
};

/** Where the goods are found: the collections, one of them, and the search. */
export const catalogueScreens: Screen[] = [
  {
    id: 12,
    type: 'product_list',
    name: 'Products',
    settings: { block_padding_horizontal: 16, block_gap: 20, search_type: 'search_icon' },
    blocks: [
      {
        type: 'collection_banner_image',
        elements: {
          image: { settings: { ratio: 2, ratio_type: 'collection', image_adjustment: 'cover' } },
        },
      },
      results,
    ],
  },
  {
    id: 13,
    type: 'collection_list',
    name: 'Collections',
    settings: { block_padding_horizontal: 16 },
    blocks: [
      {
        type: 'collection_page_grid',
        elements: {
          collection_grid: {
            settings: { column: 1, gap: 28, padding_horizontal: 16 },
            elements: { collection_item: wideTiles },
          },
        },
      },
    ],
  },
  {
    id: 17,
    type: 'search',
    name: 'Search',
    settings: { block_padding_horizontal: 16, block_gap: 28, show_divider_block: false },
    blocks: [
      {
        type: 'search_suggestions',
        elements: {
          search_suggestions: { settings: { limit: 5, gap: 20 } },
          product_suggestions: {
            settings: { no_of_product: 6 },
            elements: { title: { settings: { value: { en: 'Products', de: 'Produkte' } } } },
          },
        },
      },
      {
        type: 'recent_search',
        elements: {
          block_heading: heading({ title: 'search_filter:recent_search', look: { font_size: 18 } }),
          recent_search: { settings: { gap: 16 } },
        },
      },
      {
        type: 'search_tag',
        elements: {
          block_heading: heading({
            title: 'search_filter:popular_suggestions',
            look: { font_size: 18 },
          }),
          search_tag: {
            settings: {
              keywords,
              gap: 8,
              padding: 8,
              border_radius: 20,
              font_size: 14,
            },
          },
        },
      },
      {
        type: 'collection_tag',
        elements: {
          block_heading: heading({
            title: { en: 'Collections', de: 'Kollektionen' },
            look: { font_size: 18 },
          }),
          collection_tag: {
            settings: {
              collection_ids: ['new-in', 'clothing', 'kitchen', 'living'].map(collection),
              display_type: 'slide',
              gap: 8,
              padding: 8,
              border_radius: 20,
            },
          },
        },
      },
    ],
  },
  {
    id: 18,
    type: 'search_result',
    name: 'Search results',
    settings: { block_padding_horizontal: 16 },
    blocks: [results],
  },
  {
    id: 19,
    type: 'search_empty',
    name: 'Nothing found',
    settings: { block_padding_horizontal: 16, body_padding_vertical: 40 },
    blocks: [
      {
        type: 'text_paragraph',
        settings: { gap: 6 },
        elements: {
          block_heading: {
            settings: { text_align: 'center' },
            elements: {
              title: {
                settings: { value: { en: 'Nothing by that name', de: 'Nichts mit diesem Namen' } },
              },
            },
          },
          text: text(
            {
              en: 'Try a shorter word, or what it is made of.',
              de: 'Versuch es mit einem kürzeren Wort oder mit dem Material.',
            },
            { text_align: 'center' },
          ),
        },
      },
      liked,
    ],
  },
];
