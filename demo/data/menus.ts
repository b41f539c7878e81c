import type { Text } from '../graphql/context';
import { shelves } from './collections';

export interface MenuEntry {
  title: Text;
  /** The page of the online store. */
  path: string;
  items?: MenuEntry[];
}

const shelf = (handle: string): MenuEntry => ({
  title: shelves.find((each) => each.handle === handle)!.title,
  path: `/collections/${handle}`,
});

export const menus: Record<string, { title: Text; items: MenuEntry[] }> = {
  'main-menu': {
    title: { en: 'Main menu', de: 'Hauptmenü' },
    items: [
      shelf('new-in'),
      {
        title: { en: 'Wear', de: 'Anziehen' },
        path: '/collections/clothing',
        items: [shelf('clothing'), shelf('bags-accessories')],
      },
      {
        title: { en: 'Home', de: 'Zuhause' },
        path: '/collections/living',
        items: [
          { ...shelf('living'), items: [shelf('gifts')] },
          shelf('kitchen'),
          shelf('bed-bath'),
        ],
      },
      shelf('sale'),
      { title: { en: 'Journal', de: 'Journal' }, path: '/blogs/journal' },
    ],
  },
  footer: {
    title: { en: 'Footer menu', de: 'Fußzeile' },
    items: [
      { title: { en: 'About us', de: 'Über uns' }, path: '/pages/about' },
      { title: { en: 'Shipping', de: 'Versand' }, path: '/policies/shipping-policy' },
      { title: { en: 'Returns', de: 'Rückgabe' }, path: '/policies/refund-policy' },
      { title: { en: 'Privacy', de: 'Datenschutz' }, path: '/policies/privacy-policy' },
    ],
  },
};
