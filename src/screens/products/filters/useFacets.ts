import type { Range } from '@/components/ui/RangeSlider';
import { useCurrency } from '@/i18n/money';
import type { SearchFacet, SearchFacetBucket } from '@/services/search/types';
import { useProductFilter } from '@/services/search/useProductFilter';
import { useProductFilterStore } from '@/stores/productFilter';
import { wordOf } from '@/utils/records';
import type { ListFilter } from './types';

const KINDS: Record<string, ListFilter['kind'] | undefined> = {
  swatch: 'color',
  color: 'color',
  box: 'size',
  size: 'size',
  range: 'price',
  price: 'price',
  slider: 'price',
};

/**
 * Search apps send colours by their names in the shop; a browser knows the plain ones of them. Sizes may come as
 * numbers.
 */
const colorOf = (value: string) =>
  wordOf(value)
    .toLowerCase()
    .replace(/[^a-z#\d]/g, '');

const labelOf = ({ label, displayname, value }: SearchFacetBucket) => label || displayname || value;

/** What the shop's search app can narrow the list by, over what is being chosen of it. */
export function useFacets(facets: SearchFacet[] = []): ListFilter[] {
  const { formatCurrency: write } = useCurrency();
  const { tempFilters, setProductTempFilters } = useProductFilterStore();
  const { isSelectedFilterItem, onSelectedFilterItem } = useProductFilter();

  return facets.map(({ optionId, title, displayType = '', selectType, buckets = [] }) => {
    const kind = KINDS[displayType] ?? 'list';
    const chosen = tempFilters[optionId] ?? [];
    const filter = {
      id: optionId,
      title,
      kind,
      onChoose: (value: string) => onSelectedFilterItem(optionId, value, selectType),
    };
    if (kind === 'price') {
      const [min, max] = [Number(buckets[0]?.min) || 0, Number(buckets[0]?.max) || 0];
      const [low, high] = chosen;
      return {
        ...filter,
        summary: chosen.map(write).join(' ~ '),
        choices: [],
        price: {
          min,
          max,
          chosen: [Number(low) || min, Number(high) || max],
          write,
          onChange: (range: Range) => setProductTempFilters({ [optionId]: range }),
        },
      };
    }
    return {
      ...filter,
      summary: buckets
        .filter(({ value }) => chosen.includes(value))
        .map(labelOf)
        .join(', '),
      choices: buckets.map((bucket) => ({
        id: bucket.value,
        label: labelOf(bucket),
        count: kind === 'list' ? (bucket.count ?? 0) : undefined,
        color: colorOf(bucket.value),
        isChosen: isSelectedFilterItem(optionId, bucket.value),
      })),
    };
  });
}
