import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useProductFilterStore } from '@/stores/productFilter';

/** Gives each list filters of its own, which end with it. */
export function useKeepFilters() {
  const { key } = useRoute();
  const isFocused = useIsFocused();
  const { enterList, leaveList } = useProductFilterStore.getState();
  useEffect(() => {
    if (isFocused) enterList(key);
  }, [isFocused, key, enterList]);
  useEffect(() => () => leaveList(key), [key, leaveList]);
}
