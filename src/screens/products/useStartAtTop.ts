import { useEffect } from 'react';
import { useScreenContext } from '@/components/core/engine/ScreenProvider';
import { useParams } from '@/routing/useParams';
import { useListFilters } from '@/services/search/useListFilters';

/** Another list begins at its top, however far the one before was scrolled. */
export function useStartAtTop() {
  const { searchText, collectionId, sortKey, sortOrder, shopifyFilters } =
    useParams('ProductsScreen');
  const filters = useListFilters();
  const [list] = useScreenContext((state) => state.flatListRef);
  // by content: another list that is closed leaves a new, equally empty record of filters behind
  const question = JSON.stringify([
    searchText,
    collectionId,
    sortKey,
    sortOrder,
    shopifyFilters,
    filters,
  ]);
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [list, question]);
}
