import { hosts } from '../hosts';
import { ok, to, type Call, type Route } from '../http';
import { globalId } from '../storefront/globalId';
import { productBy } from '../storefront/lookup';
import { cdnAddress } from '../storefront/pictures';

const text = (value: string) => ({ value, unitType: 'string' });
const cm = (value: string) => ({ value, unitType: 'cm' });
const row = (size: string, chest: string, waist: string, length: string) => [
  text(size),
  cm(chest),
  cm(waist),
  cm(length),
];
const rows = [
  ['Size', 'Chest', 'Waist', 'Length'].map(text),
  row('XS', '80-84', '62-66', '66'),
  row('S', '84-88', '66-70', '68'),
  row('M', '88-96', '70-78', '70'),
  row('L', '96-104', '78-86', '72'),
  row('XL', '104-112', '86-94', '74'),
];

const chartFor = (call: Call) => {
  const product = productBy({
    id: globalId('Product', call.url.searchParams.get('productId') ?? ''),
  });
  const isWorn = product?.choices.some(({ name }) => JSON.stringify(name).includes('Size'));
  if (!product || !isWorn) return { sizings: [] };
  const views = product.pictures.map(({ file }) => cdnAddress(file, call));
  const tab = (title: string, url?: string) => ({
    title,
    layout: { data: url ? [{ type: 6, data: { url } }] : [] },
  });
  const layout = [
    { type: 0, value: '<h3>Find your size</h3><p>Measured on the body, not on the garment.</p>' },
    { type: 1, value: 'body' },
    { type: 5 },
    { type: 3, data: [tab('Front', views[0]), tab('Up close', views.at(-1))] },
  ];
  return {
    sizings: [{ layout: { data: layout }, tables: { body: { data: rows } } }],
    settings: { maxNumDecimals: 0, autoSelectUnitFromCountry: true },
  };
};

/** The app with a chart for everything that comes in sizes. */
export const sizeChartRoutes: Route[] = [
  to(`GET ${hosts.proxy}/api/size-chart-and-guide/v1/kiwi/size-chart`, (call) =>
    ok(chartFor(call)),
  ),
];
