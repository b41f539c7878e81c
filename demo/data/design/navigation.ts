/*
 * Builds the bottom bar and the side menu of the app. Entries that lead to a collection take both
 * title and link from its shelf, so they follow a change of the title by themselves; the others
 * bring a text in both languages and a link made by the helpers or written out. Links are resolved
 * while the module loads, so an unknown product or collection stops the demo at once instead of
 * leaving a dead entry. The side menu already has ten entries at the top, so a further one has to
 * go into a group.
 */
import type { Text } from '../../graphql/context';
import { shelves } from '../collections';
import { toCollection, toPage, toProduct, toScreen } from './parts';
import { front, makers, season, showroom } from './screens/ids';

/**
 * Either leads somewhere or opens a list of further entries. Groups may be nested, as in At home,
 * Our classics, The mug, which is three levels deep.
 */
interface Entry {
  title: Text;
  redirect_to?: string;
  items?: Entry[];
}

/**
 * The handle has to be that of a shelf, otherwise reading the title throws.
 */
const shelf = (handle: string): Entry => ({
  title: shelves.find((each) => each.handle === handle)!.title,
  redirect_to: toCollection(handle),
});

/** The merchants' editor has room for ten at the top. */
const menu: Entry[] = [
  shelf('new-in'),
  {
    title: { en: 'Wear', de: 'Anziehen' },
    items: [shelf('clothing'), shelf('bags-accessories')],
  },
  {
    title: { en: 'At home', de: 'Zuhause' },
    items: [
      shelf('living'),
      shelf('kitchen'),
      shelf('bed-bath'),
      {
        title: { en: 'Our classics', de: 'Unsere Klassiker' },
        items: [
          { title: { en: 'The mug', de: 'Der Becher' }, redirect_to: toProduct('ceramic-mug') },
          { title: { en: 'The shirt', de: 'Das Hemd' }, redirect_to: toProduct('linen-shirt') },
          {
            title: { en: 'The armchair', de: 'Der Sessel' },
            redirect_to: toProduct('lounge-chair'),
          },
        ],
      },
      shelf('gifts'),
      { title: { en: 'Showroom', de: 'Ausstellung' }, redirect_to: toScreen(showroom) },
    ],
  },
  { title: { en: 'Winter', de: 'Winter' }, redirect_to: toScreen(season) },
  { title: { en: 'Wishlist', de: 'Merkzettel' }, redirect_to: toScreen('wishlist') },
  { title: { en: 'Rewards', de: 'Prämien' }, redirect_to: 'loyalty=' },
  { title: { en: 'Account', de: 'Konto' }, redirect_to: 'account=' },
  {
    title: { en: 'Notifications', de: 'Mitteilungen' },
    redirect_to: 'notifications=',
  },
  { title: { en: 'Language and currency', de: 'Sprache und Währung' }, redirect_to: 'setting=' },
  {
    title: { en: 'Help', de: 'Hilfe' },
    items: [
      {
        title: { en: 'Shipping', de: 'Versand' },
        redirect_to: toPage('/policies/shipping-policy'),
      },
      { title: { en: 'Returns', de: 'Rückgabe' }, redirect_to: toPage('/policies/refund-policy') },
      { title: { en: 'Our makers', de: 'Unsere Werkstätten' }, redirect_to: toScreen(makers) },
      { title: { en: 'About us', de: 'Über uns' }, redirect_to: toPage('/pages/about') },
    ],
  },
];

/**
 * Tabs are numbered by their place in the list, 0 to 3, so moving a line is enough to reorder
 * them.
 */
export const navigations = {
  bottom_bar: {
    is_enabled: true,
    icon_with_text: true,
    data: [
      { key: toScreen(front) },
      { key: 'collection', title: { en: 'Shop', de: 'Stöbern' } },
      { key: 'wishlist' },
      { key: 'cart' },
    ].map((tab, order) => ({ ...tab, order })),
    settings: { show_badge_screens: ['cart'] },
  },
  side_menu: {
    is_enabled: true,
    background_image: '',
    data: menu,
    settings: { gap: 4, font_size: 16, font_size_top_level: 18, font_weight_top_level: 600 },
  },
};
