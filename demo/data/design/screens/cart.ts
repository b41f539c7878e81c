import { collection, heading, picture, type Element, type Screen } from '../parts';

const sums: Record<string, Element> = {
  promotion: { settings: { label_font_size: 14, value_font_size: 14, code_button_border: false } },
  item: { settings: { label_font_size: 14, value_font_size: 14, value_font_weight: 500 } },
  total: { settings: { label_font_size: 14, value_font_size: 22, value_font_weight: 700 } },
  button: { settings: { display_type: 'inline_total' } },
};

export const cartScreens: Screen[] = [
  {
    id: 14,
    type: 'cart',
    name: 'Cart',
    settings: { block_gap: 24 },
    blocks: [
      {
        type: 'cart_items',
        settings: { padding_horizontal: 16 },
        elements: {
          cart_items: {
            settings: {
              center_section_stack: ['name', 'variants', 'sale_price_with_badge', 'quantity'],
              padding_vertical: 16,
              border_radius: 0,
            },
            elements: {
              image: {
                settings: { width: 92, height: 92, border_radius: 12, image_adjustment: 'cover' },
              },
              name: { settings: { font_size: 15, font_weight: 600 } },
              variants: { settings: { font_size: 13 } },
              price: { settings: { show_with: 'badge', font_size: 15, font_weight: 600 } },
              discount_price: { settings: { show_with: 'badge', font_size: 13 } },
              quantity_selector: {
                settings: { button_type: 'outline' },
                elements: {
                  selector: { settings: { button_type: 'plain', height: 32 } },
                  quantity: { settings: { button_type: 'plain' } },
                },
              },
              badge: { settings: { font_size: 12 } },
              // the cart reads these two beside the settings, where the design's editor writes them
              trash: { show_with: 'quantity', color: '#A9512F' } as Element,
            },
          },
        },
      },
      {
        type: 'gift',
        settings: { padding_horizontal: 16, gap: 12 },
        elements: {
          block_heading: heading({
            title: { en: 'Choose your gift', de: 'Such dir dein Geschenk aus' },
            look: { font_size: 16 },
          }),
          gift: { settings: { display: 'free_gift' } },
        },
      },
      {
        type: 'gift',
        settings: { padding_horizontal: 16, gap: 12 },
        elements: {
          block_heading: heading({
            title: { en: 'Today with your order', de: 'Heute zu deiner Bestellung' },
            look: { font_size: 16 },
          }),
          gift: { settings: { display: 'offer' } },
        },
      },
      {
        type: 'cart_note',
        settings: { padding_horizontal: 16, gap: 8 },
        elements: {
          block_heading: heading({
            title: { en: 'A word for us', de: 'Ein Wort an uns' },
            look: { font_size: 16 },
          }),
          cart_note: {
            settings: {
              placeholder: {
                en: 'Is it a gift? Is the bell broken?',
                de: 'Ist es ein Geschenk? Ist die Klingel kaputt?',
              },
              multiline: true,
              max_length: 200,
              show_character_count: true,
            },
          },
        },
      },
      {
        type: 'cart_actions',
        elements: {
          cart_actions: {
            settings: {
              padding_horizontal: 16,
              padding_bottom: 8,
              expand_icon: true,
              show_promo_code: true,
              show_subtotal: true,
              show_savings: true,
              is_visible_divider: true,
            },
            elements: sums,
          },
        },
      },
    ],
  },
  {
    id: 15,
    type: 'cart_empty',
    name: 'Empty cart',
    settings: { block_gap: 40 },
    blocks: [
      {
        type: 'cart_empty',
        settings: { padding_horizontal: 16, padding_vertical: 32 },
        elements: {
          cart_empty: {
            settings: { gap: 8 },
            elements: {
              image: {
                settings: {
                  image_url: picture('products/market-basket'),
                  width: 160,
                  height: 160,
                  border_radius: 80,
                  margin_bottom: 16,
                },
              },
              title: {
                settings: {
                  value: { en: 'Your basket is light', de: 'Dein Korb ist leicht' },
                  font_size: 24,
                  font_weight: 700,
                  text_align: 'center',
                },
              },
              subtitle: {
                settings: {
                  value: {
                    en: 'Good things like company. Start with something small.',
                    de: 'Gute Dinge mögen Gesellschaft. Fang mit etwas Kleinem an.',
                  },
                  type: 'secondary',
                  font_size: 15,
                  text_align: 'center',
                },
              },
              button: {
                settings: {
                  value: { en: 'See what is new', de: 'Neues ansehen' },
                  redirect_to: `collection_id=${collection('new-in')}`,
                },
              },
            },
          },
        },
      },
      {
        type: 'product_slider',
        category: 'products',
        settings: { padding_horizontal: 16 },
        elements: {
          block_heading: heading({ title: { en: 'Small and lovely', de: 'Klein und schön' } }),
          product_carousel: {
            settings: { collection_id: collection('gifts'), no_of_product: 6, gap: 12 },
          },
        },
      },
    ],
  },
];
