import { useProductFilterStore } from '@/stores/productFilter';

/** Reads and toggles the values of a facet that the shopper is choosing. */
export function useProductFilter() {
  const { filters, tempFilters, setProductTempFilters } = useProductFilterStore();

  const isSelectedFilterItem = (optionId: string, value = '') =>
    Boolean(tempFilters[optionId]?.includes(value));

  const onSelectedFilterItem = (optionId: string, value = '', selectType?: string) => {
    const chosen = tempFilters[optionId] ?? [];
    const others = selectType === 'multiple' ? chosen : [];
    setProductTempFilters({
      [optionId]: chosen.includes(value)
        ? chosen.filter((each) => each !== value)
        : [...others, value],
    });
  };

  return { filters, isSelectedFilterItem, onSelectedFilterItem };
}
