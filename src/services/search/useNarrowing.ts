import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useParams } from '@/routing/useParams';
import { useProductFilterStore } from '@/stores/productFilter';
import { conditionsOf } from './listedProducts';
import { useListFilters } from './useListFilters';

/** Whether the shopper has narrowed the list that asks, by filters of either kind, and the way back. */
export function useNarrowing() {
  const { shopifyFilters } = useParams('ProductsScreen');
  const { setParams } = useNavigation<NavigationProp<Record<string, object>>>();
  const chosen = Object.values(useListFilters()).some((values) => values?.length);
  const reset = () => {
    const { clearFilters, clearTempFilters } = useProductFilterStore.getState();
    clearTempFilters();
    clearFilters();
    if (shopifyFilters) setParams({ shopifyFilters: undefined });
  };
  return { isNarrowed: chosen || conditionsOf(shopifyFilters).length > 0, reset };
}
