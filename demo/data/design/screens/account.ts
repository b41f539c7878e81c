import { heading, collection, icon, picture, type Screen } from '../parts';

const action = (type: string, title: string, glyph: string) => ({
  type,
  title,
  icon: icon(glyph),
  visibility: true,
});

export const accountScreens: Screen[] = [
  {
    id: 16,
    type: 'account',
    name: 'Account',
    settings: {
      block_gap: 16,
      button_logout: { settings: { button_type: 'plain', font_size: 15 } },
    },
    blocks: [
      {
        type: 'account_header',
        elements: {
          account_header: { settings: { show_title: false, setting_icon: true, cart_icon: true } },
        },
      },
      {
        type: 'account_info',
        elements: {
          account_info: {
            settings: { display: 'column', gap: 16 },
            elements: {
              avatar: { settings: { font_weight: 700 } },
              name: { settings: { font_size: 18, font_weight: 700 } },
            },
          },
        },
      },
      {
        type: 'account_actions',
        settings: { padding_horizontal: 16 },
        elements: {
          account_actions: {
            settings: {
              display: 'list',
              list_actions: [
                action('orders', 'zudovod_design:navigate_to_orders', 'orders-outline'),
                action('personal_information', 'account:personal_info', 'account-outline'),
                action('shipping_address', 'account:shipping_address', 'home-outline'),
                action('loyalty', 'storefront:rewards', 'loyalty-outline'),
                action('cart', 'account:cart', 'cart-outline'),
                action('settings', 'account:settings', 'sliders'),
              ],
            },
            elements: {
              icon: { settings: { width: 22 } },
              item: { settings: { padding_vertical: 16, type_border: 'bottom', border_radius: 0 } },
              title: { settings: { font_size: 16, font_weight: 500 } },
            },
          },
        },
      },
    ],
  },
  {
    id: 20,
    type: 'wishlist',
    name: 'Wishlist',
    blocks: [
      {
        type: 'wishlist',
        settings: { padding_horizontal: 16, padding_bottom: 24 },
        elements: { wishlist: {} },
      },
    ],
  },
  {
    id: 21,
    type: 'wishlist_empty',
    name: 'Empty wishlist',
    blocks: [
      {
        type: 'wishlist_empty',
        settings: { padding_horizontal: 16, padding_vertical: 40 },
        elements: {
          wishlist_empty: {
            settings: { gap: 8 },
            elements: {
              image: {
                settings: {
                  image_url: picture('products/bud-vases'),
                  width: 160,
                  height: 160,
                  border_radius: 80,
                  margin_bottom: 16,
                },
              },
              title: {
                settings: {
                  value: { en: 'Room for wishes', de: 'Platz für Wünsche' },
                  font_size: 24,
                  font_weight: 700,
                  text_align: 'center',
                },
              },
              subtitle: {
                settings: {
                  value: {
                    en: 'Press the heart on anything you like. It waits for you here.',
                    de: 'Drück auf das Herz, wenn dir etwas gefällt. Es wartet dann hier auf dich.',
                  },
                  type: 'secondary',
                  font_size: 15,
                  text_align: 'center',
                  margin_bottom: 16,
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
          block_heading: heading({ title: { en: 'New here', de: 'Neu hier' } }),
          product_carousel: {
            settings: { collection_id: collection('new-in'), no_of_product: 6, gap: 12 },
          },
        },
      },
    ],
  },
];
