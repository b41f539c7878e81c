import { hosts } from '../hosts';
import { ok, to, type Route } from '../http';
import { globalId } from '../storefront/globalId';
import { variantById } from '../storefront/lookup';

const settings = {
  geoEnabled: true,
  geoSortLocations: true,
  hideEmptyLocations: false,
  useThresholdValues: true,
  displayLocStockText: [
    { amount: '0', text: 'Sold out here', colorHex: '#A3271D' },
    { amount: 5, text: 'Only a few left', colorHex: '#8A5A00' },
    { amount: null, text: 'In stock', colorHex: '#2F5D50' },
  ],
  styleLocationColor: '',
  styleInventoryColor: '',
  noInventoryHide: true,
  noInventoryTextContent: 'None of our places near you has it.',
};

const places = [
  { id: 1, name: 'Linden & Loft at the mill', order: 1, distance: 4, maxDistance: 50 },
  { id: 2, name: 'The workshop', order: 2, distance: 11, maxDistance: 50 },
  { id: 3, name: 'Warehouse', order: 3, distance: 900, maxDistance: 50 },
];

/** The app that knows in which of the shop's places a variant lies: most of it at the mill. */
export const stockRoutes: Route[] = [
  to(`GET ${hosts.proxy}/api/stock/v1/:app/settings`, () => ok({ settings })),
  to(`GET ${hosts.proxy}/api/stock/v1/:app/stock-by-variant`, ({ url }) => {
    const id = globalId('ProductVariant', url.searchParams.get('variantId') ?? '');
    const all = variantById(id)?.quantityAvailable ?? 0;
    const shares = [Math.ceil(all * 0.8), Math.floor(all * 0.2), all];
    return ok({ locations: places.map((place, at) => ({ ...place, stock: shares[at] })) });
  }),
];
