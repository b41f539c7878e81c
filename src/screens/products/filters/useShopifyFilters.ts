import type { Range } from '@/components/ui/RangeSlider';
import { useCurrency } from '@/i18n/money';
import type { StorefrontFilter, StorefrontFilterValue } from '@/services/products/types';
import type { ShopifyFilterSelection } from '@/services/search/types';
import type { ListFilter } from './types';

type Chosen = ShopifyFilterSelection[string];

/** The ends of a price condition. The slider knows whole numbers only. */
function rangeOf({ input }: StorefrontFilterValue): Range {
  const { price } = JSON.parse(input) as { price?: { min?: number; max?: number } };
  return [Math.floor(Number(price?.min) || 0), Math.ceil(Number(price?.max) || 0)];
}

/** Another one of the chosen values; one that was chosen already is taken back. */
function toggled(chosen: Chosen, value: StorefrontFilterValue): Chosen {
  const { [value.id]: known, ...others } = chosen;
  return known ? others : { ...chosen, [value.id]: value };
}

/** Shopify's own filters of a collection, over what is being chosen of them. */
export function useShopifyFilters(
  filters: StorefrontFilter[] = [],
  selection: ShopifyFilterSelection,
  select: (selection: ShopifyFilterSelection) => void,
): ListFilter[] {
  const { currencyCode, formatCurrency } = useCurrency();
  const write = (amount: number) => formatCurrency({ amount, currencyCode });

  return filters.flatMap(({ id, label, type, presentation, values }): ListFilter[] => {
    const chosen = selection[id] ?? {};
    const choose = (next: Chosen) => select({ ...selection, [id]: next });
    const isPrice = type === 'PRICE_RANGE' && presentation !== 'SWATCH';
    // Shopify counts nothing for a span of prices. A value that was chosen can be taken back, whatever
    // else empties it.
    const shown = values.filter(
      (value) => value.count || chosen[value.id] || (isPrice && rangeOf(value)[1] > 0),
    );
    const [first] = shown;
    if (!first) return [];

    const filter = { id, title: label };
    if (isPrice) {
      const [min, max] = rangeOf(first);
      const picked = chosen[first.id];
      const range = picked && rangeOf(picked);
      const onChange = ([low, high]: Range) =>
        choose(
          low <= min && high >= max
            ? {}
            : {
                [first.id]: {
                  ...first,
                  input: JSON.stringify({ price: { min: low, max: high } }),
                },
              },
        );
      return [
        {
          ...filter,
          summary: range?.map(write).join(' - ') ?? '',
          kind: 'price',
          choices: [],
          onChoose: () => {},
          price: { min, max, chosen: range, write, onChange },
        },
      ];
    }
    return [
      {
        ...filter,
        summary: Object.values(chosen)
          .map((value) => value.label)
          .join(', '),
        kind: presentation === 'SWATCH' ? 'color' : 'list',
        choices: shown.map((value) => ({
          id: value.id,
          label: value.label,
          count: value.count,
          color: value.swatch?.color ?? undefined,
          isChosen: Boolean(chosen[value.id]),
        })),
        onChoose: (valueId) => {
          const value = shown.find((each) => each.id === valueId);
          if (value) choose(toggled(chosen, value));
        },
      },
    ];
  });
}
