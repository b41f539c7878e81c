import { filterStockByCountry, getColorByStock } from './stockRules';
import type { StockLocation, StockSettings } from './types';

const settings = (own: Partial<StockSettings> = {}): StockSettings => ({
  geoEnabled: false,
  geoSortLocations: false,
  hideEmptyLocations: false,
  useThresholdValues: true,
  displayLocStockText: [],
  styleLocationColor: 'brown',
  styleInventoryColor: 'green',
  noInventoryHide: false,
  noInventoryTextContent: '',
  ...own,
});
const open = { amount: 0, isOpen: true, text: 'In stock' };
const upTo = (amount: number | undefined, text: string, colorHex?: string) => ({
  amount,
  isOpen: false,
  text,
  colorHex,
});

test.each([
  ['what fits most closely counts', 4, [upTo(10, 'Few', 'red'), upTo(0, 'None')], ['Few', 'red']],
  ['an open row is for all that is more', 11, [upTo(10, 'Few'), open], ['In stock', 'brown']],
  ['and counts as 0', 0, [open, upTo(0, 'None')], ['In stock', undefined]],
  ['without one the number shows', 11, [upTo(10, 'Few')], ['11', 'brown']],
  ['a row without an amount is none', 0, [upTo(undefined, 'Hidden')], ['0', 'brown']],
])('%s', (_case, stock, displayLocStockText, [label, color]) => {
  const shown = getColorByStock(stock, settings({ displayLocStockText }));
  expect(shown).toMatchObject({ label, styleInventoryColor: color });
});

const place = (name: string, own: Partial<StockLocation> = {}): StockLocation => ({
  id: name,
  name,
  stock: 1,
  order: 0,
  distance: 0,
  maxDistance: 100,
  ...own,
});
const places = [
  place('Mill', { order: 1, distance: 3 }),
  place('Harbor', { order: 3, distance: 10, stock: 0 }),
  place('Workshop', { order: 2, distance: 7, stock: undefined }),
  place('Too far', { distance: 101 }),
  place(''),
];
test.each([
  ["the merchant's order", {}, ['Mill', 'Workshop', 'Harbor']],
  ['the farthest first', { geoEnabled: true }, ['Harbor', 'Workshop', 'Mill']],
  [
    'without the empty ones, but with the unknown',
    { hideEmptyLocations: true },
    ['Mill', 'Workshop'],
  ],
])('%s', (_case, own, names) => {
  expect(filterStockByCountry(places, settings(own)).map(({ name }) => name)).toEqual(names);
});
