import { heading, type Block, type Element, type Screen } from '../parts';

const buttons: Record<string, Element> = {
  add_to_cart: {
    settings: { text: { en: 'Add to cart', de: 'In den Warenkorb' }, button_type: 'primary' },
  },
  buy_now: {
    settings: {
      visibility: true,
      text: { en: 'Buy now', de: 'Jetzt kaufen' },
      button_type: 'secondary',
    },
  },
  quantity_selector: { settings: { visibility: false } },
};

/** What is written on the label, from the fields that the merchant added to the products. */
const care: Block = {
  type: 'collapsible_tab',
  settings: { gap: 8 },
  elements: {
    collapsible_tab: {
      elements: {
        title: { settings: { value: { en: 'Material and care', de: 'Material und Pflege' } } },
        content: {
          settings: {
            type: 'metafield',
            metafield: {
              title: { en: 'Material', de: 'Material' },
              namespace: 'custom',
              key: 'material',
            },
            metafield_2: { title: { en: 'Care', de: 'Pflege' }, namespace: 'custom', key: 'care' },
          },
        },
      },
    },
  },
};

const delivery: Block = {
  type: 'collapsible_tab',
  elements: {
    collapsible_tab: {
      settings: { auto_expand: false },
      elements: {
        title: { settings: { value: { en: 'Shipping and returns', de: 'Versand und Rückgabe' } } },
        content: {
          settings: {
            type: 'html',
            value: {
              en: '<p>Two to four days, free from $75. You have <b>30 days</b> to change your mind, and the way back is free.</p>',
              de: '<p>Zwei bis vier Tage, ab 75 $ kostenlos. Du hast <b>30 Tage</b> Bedenkzeit, und der Rückweg kostet nichts.</p>',
            },
          },
        },
      },
    },
  },
};

export const productScreen: Screen = {
  id: 11,
  type: 'product_detail',
  name: 'Product',
  settings: {
    block_padding_horizontal: 16,
    border_radius_top: 24,
    show_divider_block: true,
    divider_margin_vertical: 20,
    metafields: [
      { namespace: 'custom', key: 'material' },
      { namespace: 'custom', key: 'care' },
    ],
  },
  blocks: [
    {
      type: 'product_header',
      elements: {
        product_header: {
          settings: {
            animated: true,
            share_icon: true,
            cart_icon: true,
            show_title: false,
            gap: 8,
          },
        },
      },
    },
    {
      type: 'product_image',
      elements: {
        product_image: {
          settings: { wishlist_icon: true },
          elements: {
            image: { settings: { ratio: 1, image_adjustment: 'cover' } },
            slider: { settings: { type: 'dot' } },
          },
        },
        product_image_thumbnail: {
          settings: { visibility: false, gap: 8 },
          elements: { image: { settings: { width: 56, height: 56, border_radius: 10 } } },
        },
      },
    },
    {
      type: 'product_info',
      settings: { padding_horizontal: 16, padding_vertical: 12 },
      elements: {
        product_info: {
          settings: { align: 'left', gap: 8 },
          elements: {
            name: { settings: { font_size: 26, font_weight: 700 } },
            price: { settings: { font_size: 20, font_weight: 600 } },
            sale_price: { settings: { font_size: 16, position: 'inline_price' } },
            badge: { settings: { position: 'inline_price' } },
          },
        },
      },
    },
    {
      type: 'product_variant_selector',
      elements: {
        product_variant_selector: {
          settings: {
            gap: 20,
            gap_title: 10,
            select_first_variant: true,
            show_value_on_title: true,
          },
          elements: {
            title: { settings: { font_size: 14, font_weight: 600 } },
            selector: { settings: { display_type: 'swatch', gap: 8 } },
          },
        },
      },
    },
    {
      type: 'product_quantity',
      elements: {
        product_quantity: {
          settings: { type: 'inline' },
          elements: {
            quantity_selector: {
              settings: { button_type: 'outline' },
              elements: {
                selector: { settings: { button_type: 'plain' } },
                quantity: { settings: { button_type: 'plain' } },
              },
            },
          },
        },
      },
    },
    {
      type: 'product_description',
      elements: {
        product_description: {
          settings: { type: 'secondary', font_size: 15, number_of_line: 4 },
        },
      },
    },
    care,
    delivery,
    {
      type: 'rating_and_reviews',
      settings: { gap: 12 },
      elements: {
        block_heading: heading({ title: { en: 'What people say', de: 'Was andere sagen' } }),
        rating_and_reviews: { settings: { gap: 12 } },
      },
    },
    {
      type: 'product_recommendation',
      elements: {
        block_heading: heading({ title: { en: 'Goes well with it', de: 'Passt gut dazu' } }),
        product_recommendation: { settings: { no_of_product: 6 } },
      },
    },
    {
      type: 'product_footer',
      elements: {
        product_footer: { settings: { display_type: 'row', gap: 8 }, elements: buttons },
      },
    },
  ],
};
