import { textIn } from '../graphql/context';
import { hosts } from '../hosts';
import { ok, to, type Call, type Route } from '../http';
import { askStorefront } from '../storefront';
import { products, type Product } from '../storefront/catalogue';
import { filtered } from '../storefront/filters';
import { collectionBy } from '../storefront/lookup';
import { found } from '../storefront/search';
import { sorted } from '../storefront/sorting';
import { chosenFilters, searchFacets } from './searchFacets';

const base = `${hosts.proxy}/api/search/v1/:app`;

const document = `
query ($ids: [ID!]!) @inContext(language: EN) { nodes(ids: $ids) { ... on Product {
  id vendor productType title handle tags totalInventory availableForSale descriptionHtml
  description(truncateAt: 150)
  featuredImage { ...I }
  priceRange { maxVariantPrice { ...M } minVariantPrice { ...M } }
  compareAtPriceRange { minVariantPrice { ...M } }
  images(first: 250) { nodes { ...I } }
  options { id name values }
  variants(first: 250) { nodes {
    id title availableForSale quantityAvailable currentlyNotInStock
    price { ...M } compareAtPrice { ...M } selectedOptions { name value } image { ...I }
  } }
} } }
fragment M on MoneyV2 { amount currencyCode }
fragment I on Image { id url altText width height }`;

/** Search apps give products as Shopify does. */
const records = async (list: Product[], call: Call) => {
  const json = { query: document, variables: { ids: list.map(({ id }) => id) } };
  return (await askStorefront({ ...call, json })).data?.nodes;
};

const orders: Record<string, string | undefined> = {
  title: 'TITLE',
  price: 'PRICE',
  created: 'CREATED_AT',
  sales_amount: 'BEST_SELLING',
};

const searchAnswer = async (call: Call) => {
  const query = call.url.searchParams;
  const ask = (name: string) => query.get(name) ?? '';
  const shelf = collectionBy({ handle: ask('collectionHandle') });
  const all = (ask('q') ? found(ask('q')) : (shelf?.products ?? products)).filter(
    ({ availableForSale }) => availableForSale || ask('availableForSale') !== 'true',
  );
  const sortKey = orders[ask('sortBy')];
  // what sells best has the highest amount, but comes first in either way of counting
  const reverse = ask('sortOrder') === 'desc' && Boolean(sortKey) && sortKey !== 'BEST_SELLING';
  const list = sorted(filtered(all, chosenFilters(query), 'US'), { sortKey, reverse }, 'en');

  const page = Number(ask('next')) || 1;
  const size = Number(ask('perPage')) || 10;
  const end = page * size;
  return ok({
    products: await records(list.slice(end - size, end), call),
    hasNext: end < list.length,
    next: page + 1,
    totalProducts: list.length,
    facets: searchFacets(all),
  });
};

/** The search app that `data/integrations.ts` offers. */
export const searchRoutes: Route[] = [
  to(`GET ${base}`, searchAnswer),
  to(`GET ${base}/suggest`, async (call) => {
    const list = found(call.url.searchParams.get('q')).slice(0, 8);
    return ok({
      suggestions: list.map(({ title }) => textIn(title, 'en').toLowerCase()),
      products: await records(list, call),
    });
  }),
];
