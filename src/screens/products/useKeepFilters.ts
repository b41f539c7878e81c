import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useProductFilterStore, type SearchFilters } from '@/stores/productFilter';

/** Filters end with their list. One that another list has covered gets its own back. */
export function useKeepFilters() {
  const isFocused = useIsFocused();
  const own = useRef<Record<'filters' | 'tempFilters', SearchFilters>>(undefined);
  useEffect(() => {
    if (!isFocused) return undefined;
    if (own.current) useProductFilterStore.setState(own.current);
    return () => {
      const { filters, tempFilters } = useProductFilterStore.getState();
      own.current = { filters, tempFilters };
    };
  }, [isFocused]);

  useEffect(
    () => () => {
      const { clearFilters, clearTempFilters } = useProductFilterStore.getState();
      clearFilters();
      clearTempFilters();
    },
    [],
  );
}
