/*
 * Holds the look that all screens of the app start from: two palettes, the logo, the font files,
 * and default settings for headings, product and collection tiles and badges. The nested
 * `elements` have the same shape as those of a block, and a block's heading can lay its own look
 * over the one given here. The second shop's design spreads this object and replaces a few colours
 * and the dark mode flag, so a change made here reaches that shop too unless it is one of the
 * replaced values.
 */
import { hosts } from '../../hosts';
import { picture } from './parts';

/**
 * Screen, home screen, blocks and header share one tone, so blocks do not stand out from the page;
 * only the bottom bar and the search field differ. The green of the active tab is the same as that
 * of the buttons and the app's name further down, and all three have to be changed together to
 * stay alike.
 */
const light = {
  screen_background_color: '#FBF8F3',
  home_screen_background_color: '#FBF8F3',
  block_background_color: '#FBF8F3',
  header_background_color: '#FBF8F3',
  header_icon_color: '#2A2723',
  bottom_background_color: '#FFFDFA',
  bottom_icon_color: '#756D62',
  bottom_active_icon_color: '#3D7A65',
  icon_color: '#2A2723',
  primary_text_color: '#2A2723',
  secondary_text_color: '#665F55',
  tertiary_text_color: '#7A7166',
  label_text_color: '#FFFFFF',
  label_background_color: '#A9512F',
  search_text_color: '#2A2723',
  search_placeholder_color: '#6C6459',
  search_background_color: '#F2ECE1',
  sold_out_text_color: '#FFFFFF',
  sold_out_background_color: '#665F55',
  divide_color: '#E9E2D6',
};

/**
 * Has all the keys of the light palette plus two for the buttons, so a colour added to one palette
 * belongs in the other as well. The label keeps its white on rust in both, which matches the
 * background of the badge below. The button's light green is also that of the active tab, and its
 * text takes the tone of the page.
 */
const dark = {
  screen_background_color: '#161412',
  home_screen_background_color: '#161412',
  block_background_color: '#161412',
  header_background_color: '#161412',
  header_icon_color: '#F3EDE3',
  bottom_background_color: '#1F1C19',
  bottom_icon_color: '#A89F93',
  bottom_active_icon_color: '#8CC5B0',
  icon_color: '#F3EDE3',
  primary_text_color: '#F3EDE3',
  secondary_text_color: '#BDB4A7',
  tertiary_text_color: '#A0978A',
  label_text_color: '#FFFFFF',
  label_background_color: '#A9512F',
  search_text_color: '#F3EDE3',
  search_placeholder_color: '#A89F93',
  search_background_color: '#292521',
  sold_out_text_color: '#F3EDE3',
  sold_out_background_color: '#57504A',
  divide_color: '#37322C',
  button_background_color: '#8CC5B0',
  button_text_color: '#161412',
};

/**
 * Address of the font file for one weight: 700 gives `/fonts/bricolage-grotesque-700.ttf?v=1` on
 * the CDN host. A further weight needs its file among the demo's pictures, where the data test
 * looks for whatever the design names.
 */
const face = (weight: number) => `https://${hosts.cdn}/fonts/bricolage-grotesque-${weight}.ttf?v=1`;

/** How every screen looks. The buttons' green is too dark for a dark page, whose colours bring their own. */
export const branding = {
  dark_mode: false,
  light_color: light,
  dark_color: dark,
  app_name: 'Linden & Loft',
  app_name_mode: 'logo',
  app_name_color: '#3D7A65',
  app_name_logo_src: picture('shop/wordmark'),
  app_logo_width: 150,
  app_logo_height: 28,
  app_logo_width_side_menu: 180,
  app_logo_height_side_menu: 34,
  search_type: 'search_icon',
  user_font: {
    family: 'Bricolage Grotesque',
    files: { regular: face(400), 500: face(500), 600: face(600), 700: face(700), 800: face(800) },
  },
  button_background_color: '#3D7A65',
  button_text_color: '#FFFFFF',
  border_radius: 14,
  button_border_radius: 24,
  block_gap: 40,
  gap_title: 14,
  elements: {
    block_heading: {
      settings: { text_align: 'left' },
      elements: {
        title: { settings: { font_size: 24, font_weight: 700 } },
        sub_title: { settings: { type: 'secondary', font_size: 14, font_weight: 400 } },
        view_all: { settings: { font_size: 14, font_weight: 600 } },
      },
    },
    product_item: {
      settings: { width: 164, gap: 10 },
      elements: {
        image: { settings: { ratio: 0.9, border_radius: 14, image_adjustment: 'cover' } },
        name: { settings: { font_size: 15, font_weight: 600, number_of_line: 1 } },
        collection_name: { settings: { type: 'secondary', font_size: 12 } },
        price: { settings: { font_size: 15, font_weight: 500, position: 'under_price' } },
        sale_price: { settings: { font_size: 13, position: 'inline_price' } },
        badge: { settings: { position: 'top-left', font_size: 12 } },
        sticker: { settings: { position: 'bottom-left', width: 40, height: 18 } },
        wishlist: { settings: { position: 'top-right' } },
        add_to_cart: { settings: { visibility: true, position: 'bottom-right' } },
        add_to_cart_button: { settings: { type: 'secondary' } },
      },
    },
    collection_item: {
      settings: { show_collection_name: true, gap: 10 },
      elements: {
        image: { settings: { ratio: 1.75, border_radius: 14, image_adjustment: 'cover' } },
        collection_name: {
          settings: { font_size: 15, font_weight: 600 },
          elements: {
            collection_description: {
              settings: { visible: false, type: 'secondary', font_size: 14 },
            },
            explore_button: { settings: { visible: false } },
          },
        },
      },
    },
    badge: { settings: { background_color: '#A9512F', border_radius: 8 } },
  },
  settings: { hidden_product_no_price: false, hidden_variant_no_price: false },
};
