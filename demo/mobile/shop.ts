import { textIn } from '../graphql/context';
import { currencies } from '../graphql/money';
import { campaigns, survey } from '../data/marketing';
import { customerAccounts } from '../data/shop';
import { hosts } from '../hosts';
import { ok, refuse, to, type Call, type Route } from '../http';
import { products } from '../storefront/catalogue';
import { bareId } from '../storefront/globalId';
import { collectionBy } from '../storefront/lookup';
import { cdnAddress, shelfPicture } from '../storefront/pictures';
import { shown } from './design';
import { usedApps } from '../usedApps';

const base = `${hosts.api}/api/mobile`;
const countryNames = new Intl.DisplayNames('en', { type: 'region' });

const regions = Object.entries(currencies).map(([code, currency]) => ({
  code,
  name: countryNames.of(code),
  currency: { currencyCode: currency.code },
}));

const markets = {
  markets: [
    { name: 'United States', regions: regions.filter(({ code }) => code === 'US') },
    { name: 'International', regions: regions.filter(({ code }) => code !== 'US') },
  ],
  backup_region: regions[0],
};

/** Stickers lie on the pictures of new products. */
const stickers = (call: Call) =>
  Object.fromEntries(
    products
      .filter(({ tags }) => tags.includes('new'))
      .map(({ goods }) => [bareId('Product', goods.id), cdnAddress('shop/sticker-new.webp', call)]),
  );

const shelfDetail = (call: Call) => {
  const id = call.url.searchParams.get('id');
  const shelf = collectionBy({
    id: id && `gid://shopify/Collection/${id}`,
    handle: call.url.searchParams.get('handle'),
  });
  if (!shelf) return refuse(404, 'No such collection');
  const { handle, sortOrder, title } = shelf;
  const language = call.url.searchParams.get('locale') ?? 'en';
  const image = shelfPicture(handle, title);
  return ok({
    id: Number(shelf.id.split('/').pop()),
    title: textIn(title, language),
    handle,
    image: image && { url: cdnAddress(image.file, call), width: image.width, height: image.height },
    sortOrder,
  });
};

/** What is known of the shop beside its start-up record. */
export const shopRoutes: Route[] = [
  to(`GET ${base}/v1/shops/detail`, () => ok({ data: { customerAccounts } })),
  to(`GET ${base}/v1/integrations`, () => ok(usedApps())),
  to(`GET ${base}/v3/campaigns`, (call) => ok(shown(campaigns, call))),
  to(`GET ${base}/v3/settings/markets`, () => ok(markets)),
  to(`GET ${base}/v3/collections/detail`, shelfDetail),
  to(`GET ${base}/v1/product-stickers`, (call) => ok(stickers(call))),
  to(`GET ${base}/v1/settings/satisfaction-feedback`, () => ok(survey)),
  to(`POST ${base}/v1/settings/satisfaction-feedback`, () => ok()),
];
