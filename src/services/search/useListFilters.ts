import { useRoute } from '@react-navigation/native';
import { useProductFilterStore, type SearchFilters } from '@/stores/productFilter';

const NONE: SearchFilters = {};

/** What the list that asks is narrowed by. What is chosen on a list above it is none of its business. */
export function useListFilters() {
  const { key } = useRoute();
  return useProductFilterStore(({ list = key, filters, covered }) =>
    list === key ? filters : (covered[key]?.filters ?? NONE),
  );
}
