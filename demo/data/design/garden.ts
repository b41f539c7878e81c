/*
 * Derives the second shop's app from the first one's design instead of describing it anew. It
 * writes one home screen, puts it in place of all the homes of the first shop, and keeps the other
 * screens as they are. Branding and navigation are copied with a few values replaced, so they
 * follow later changes to the first design.
 */
import { bareId } from '../../storefront/globalId';
import { gardenShelf } from '../garden';
import { heading, published, text, toScreen, type Screen } from './parts';
import { design } from '.';

/**
 * Shared by the screen and the links to it, so they cannot drift apart. `published` derives the
 * block ids from it, here 1101 and 1102.
 */
const home = 11;
const screen: Screen = {
  id: home,
  type: 'home',
  name: { en: 'Home', de: 'Start' },
  icon: 'home',
  default: true,
  settings: { block_padding_horizontal: 16, body_padding_vertical: 8 },
  blocks: [
    {
      type: 'text_paragraph',
      elements: {
        block_heading: heading({
          title: { en: 'Something is growing', de: 'Da wächst etwas' },
          look: { font_size: 34, font_weight: 800 },
        }),
        text: text({
          en: 'Plants that live with you, and what they need.',
          de: 'Pflanzen, die mit dir wohnen, und was sie brauchen.',
        }),
      },
    },
    {
      type: 'product_grid',
      category: 'products',
      elements: {
        block_heading: heading({ title: gardenShelf.title }),
        product_grid: {
          settings: {
            collection_id: bareId('Collection', gardenShelf.id),
            no_of_product: 6,
            column: 2,
            gap: 14,
          },
        },
      },
    },
  ],
};

/**
 * Read while this module loads, so the design's index must not import this file in turn.
 */
const { branding, navigations, screens } = design;

/** Moss & Fern's app: dark, and with one page. */
export const gardenDesign: typeof design = {
  branding: {
    ...branding,
    dark_mode: true,
    app_name_color: '#A8C66C',
    button_background_color: '#A8C66C',
    button_text_color: '#161412',
  },
  navigations: {
    bottom_bar: {
      ...navigations.bottom_bar,
      data: [{ key: toScreen(home) }, { key: 'products' }, { key: 'cart' }].map((tab, order) => ({
        ...tab,
        order,
      })),
    },
    side_menu: { ...navigations.side_menu, data: [{ title: 'Home', redirect_to: toScreen(home) }] },
  },
  screens: [published(screen), ...screens.filter(({ type }) => type !== 'home')],
};
