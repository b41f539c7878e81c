import { textIn } from '../graphql/context';
import { filtered, type Filter } from '../storefront/filters';
import type { Product } from '../storefront/catalogue';

/** Search apps know one language and the shop's own currency. */
const LANGUAGE = 'en';
const COUNTRY = 'US';

interface Facet {
  optionId: string;
  title: string;
  displayType: string;
  selectType?: string;
  /** What Shopify would call one of its values. */
  filterOf: (value: string) => Filter;
  valuesOf: (product: Product) => string[];
}

const option = (name: string, displayType: string): Facet => ({
  optionId: name.toLowerCase(),
  title: name,
  displayType,
  selectType: 'multiple',
  filterOf: (value) => ({ variantOption: { name, value } }),
  valuesOf: ({ choices }) =>
    choices
      .filter((choice) => textIn(choice.name, LANGUAGE) === name)
      .flatMap(({ values }) => values.map(({ title }) => textIn(title, LANGUAGE))),
});

const facets: Facet[] = [
  {
    optionId: 'product_type',
    title: 'Product type',
    displayType: 'list',
    selectType: 'multiple',
    filterOf: (productType) => ({ productType }),
    valuesOf: ({ productType }) => [textIn(productType, LANGUAGE)],
  },
  option('Color', 'swatch'),
  option('Size', 'box'),
  {
    optionId: 'stock_status',
    title: 'Availability',
    displayType: 'list',
    filterOf: (value) => ({ available: value === 'In stock' }),
    valuesOf: ({ availableForSale }) => [availableForSale ? 'In stock' : 'Sold out'],
  },
];

const pricesOf = (list: Product[]) =>
  list.flatMap(({ variants }) => variants.map(({ price }) => price));

/** What the found products can be narrowed by, each value with the number of products that it leaves. */
export const searchFacets = (list: Product[]) => {
  const prices = pricesOf(list);
  const ends = prices.length
    ? [{ value: '', min: Math.floor(Math.min(...prices)), max: Math.ceil(Math.max(...prices)) }]
    : [];
  return [
    ...facets.map(({ filterOf, valuesOf, ...facet }) => ({
      ...facet,
      buckets: [...new Set(list.flatMap(valuesOf))].map((value) => ({
        value,
        label: value,
        count: filtered(list, [filterOf(value)], COUNTRY).length,
      })),
    })),
    { optionId: 'price', title: 'Price', displayType: 'slider', buckets: ends },
  ];
};

/** "filters[color][0]=Navy" and the like. */
export const chosenFilters = (query: URLSearchParams): Filter[] => {
  const chosen = new Map<string, string[]>();
  for (const [name, value] of query) {
    const id = /^filters\[(\w+)\]/.exec(name)?.[1];
    if (id) chosen.set(id, [...(chosen.get(id) ?? []), value]);
  }
  const [min, max] = (chosen.get('price') ?? []).map(Number);
  return [
    ...facets.flatMap(({ optionId, filterOf }) => (chosen.get(optionId) ?? []).map(filterOf)),
    ...(max === undefined ? [] : [{ price: { min, max } }]),
  ];
};
