import { colours } from '../data/colours';
import { textIn, type Context, type Text } from '../graphql/context';
import { priceIn } from '../graphql/money';
import type { Product, Variant } from './catalogue';

/** One `ProductFilter` of the Storefront API. */
export interface Filter {
  available?: boolean | null;
  price?: { min?: number | null; max?: number | null } | null;
  productType?: string | null;
  productVendor?: string | null;
  tag?: string | null;
  variantOption?: { name: string; value: string } | null;
}

const same = (text: Text, asked: string) =>
  [textIn(text, 'en'), textIn(text, 'de')].some(
    (known) => known.toLowerCase() === asked.toLowerCase(),
  );

type Test = (value: any, country: string) => (product: Product, variant: Variant) => boolean;
const tests: Record<keyof Filter, Test> = {
  available: (wanted) => (_, variant) => variant.availableForSale === wanted,
  price:
    ({ min, max }, country) =>
    (_, { price }) =>
      priceIn(country, price) >= (min ?? 0) && priceIn(country, price) <= (max ?? Infinity),
  productType: (type) => (product) => same(product.productType, type),
  productVendor: (vendor) => (product) => product.vendor === vendor,
  tag: (tag) => (product) => product.tags.includes(tag),
  variantOption:
    ({ name, value }) =>
    (_, { selectedOptions }) =>
      selectedOptions.some((option) => same(option.name, name) && same(option.value, value)),
};

/** Filters of one kind widen the choice, each further kind narrows it; one variant has to pass them all. */
export const filtered = (
  list: Product[],
  filters: Filter[] | null | undefined,
  country: string,
) => {
  const kinds = new Map<string, ReturnType<Test>[]>();
  for (const filter of filters ?? [])
    for (const [name, value] of Object.entries(filter)) {
      const test = tests[name as keyof Filter];
      if (!test || value === null) continue;
      const kind = name === 'variantOption' ? `${name}.${value.name.toLowerCase()}` : name;
      kinds.set(kind, [...(kinds.get(kind) ?? []), test(value, country)]);
    }
  const all = [...kinds.values()];
  return list.filter((product) =>
    product.variants.some((variant) =>
      all.every((any) => any.some((passes) => passes(product, variant))),
    ),
  );
};

interface Facet {
  id: string;
  label: Text;
  type?: 'LIST' | 'PRICE_RANGE';
  presentation?: 'SWATCH' | 'TEXT';
  values: { label: Text; filter: Filter; swatch?: { color: string } }[];
}

const availability: Facet = {
  id: 'filter.v.availability',
  label: { en: 'Availability', de: 'Verfügbarkeit' },
  values: [
    { label: { en: 'In stock', de: 'Auf Lager' }, filter: { available: true } },
    { label: { en: 'Out of stock', de: 'Ausverkauft' }, filter: { available: false } },
  ],
};

const priceRange = (list: Product[], country: string): Facet => {
  const prices = list.flatMap(({ variants }) => variants.map(({ price }) => price));
  const max = prices.length ? priceIn(country, Math.max(...prices)) : 0;
  return {
    id: 'filter.v.price',
    label: { en: 'Price', de: 'Preis' },
    type: 'PRICE_RANGE',
    values: [{ label: { en: 'Price', de: 'Preis' }, filter: { price: { min: 0, max } } }],
  };
};

const types = (list: Product[]): Facet => ({
  id: 'filter.p.product_type',
  label: { en: 'Product type', de: 'Produktart' },
  values: [...new Set(list.map(({ productType }) => productType))].map((label) => ({
    label,
    filter: { productType: textIn(label, 'en') },
  })),
});

/** One facet for each option of the listed products: color, size … */
const options = (list: Product[]): Facet[] => {
  const facets = new Map<string, Facet>();
  for (const { choices } of list)
    for (const { name, values } of choices) {
      const option = textIn(name, 'en');
      const id = `filter.v.option.${option.toLowerCase()}`;
      const isColour = option === 'Color';
      const presentation = isColour ? 'SWATCH' : 'TEXT';
      const facet: Facet = facets.get(id) ?? { id, label: name, presentation, values: [] };
      facets.set(id, facet);
      for (const { title } of values) {
        const value = textIn(title, 'en');
        if (facet.values.some(({ filter }) => filter.variantOption?.value === value)) continue;
        const colour = Object.values(colours).find((each) => each.title === title);
        const swatch = colour && { color: colour.hex };
        facet.values.push({
          label: title,
          filter: { variantOption: { name: option, value } },
          swatch,
        });
      }
    }
  return [...facets.values()];
};

/** What a shopper can narrow the list by, with the number of products that each value leaves. */
export const facetsOf = (list: Product[], { country, language }: Context) =>
  [availability, priceRange(list, country), types(list), ...options(list)].map((facet) => ({
    type: 'LIST',
    presentation: 'TEXT',
    ...facet,
    values: facet.values.map(({ filter, label, swatch }) => ({
      id: `${facet.id}.${textIn(label, 'en').toLowerCase().replace(/\W+/g, '-')}`,
      label: textIn(label, language),
      // Shopify counts nothing for a span of prices
      count: facet.id === 'filter.v.price' ? 0 : filtered(list, [filter], country).length,
      input: JSON.stringify(filter),
      swatch,
    })),
  }));
