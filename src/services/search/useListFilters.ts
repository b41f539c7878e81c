import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useProductFilterStore } from '@/stores/productFilter';

/** What the list that asks is narrowed by. What is chosen on a list above it is none of its business. */
export function useListFilters() {
  const { isFocused } = useNavigation();
  const [own, setOwn] = useState(() => useProductFilterStore.getState().filters);
  useEffect(
    () =>
      useProductFilterStore.subscribe(({ filters }) => {
        if (isFocused()) setOwn(filters);
      }),
    [isFocused],
  );
  return own;
}
