import { useParams } from '@/routing/useParams';
import { useListedCollection } from '@/services/search/useListedCollection';
import { useBranding } from '@/theme/theme';

/** What the list shows: a text or its key; empty as long as nobody knows. */
export function useListTitle() {
  const { title, searchText, collection } = useParams('ProductsScreen');
  const { collectionDetail, isFetchingCollection } = useListedCollection();
  const isLumen = useBranding().branding.settings?.header_type === 'lumen';
  const name = collectionDetail?.title || collection?.title || title || searchText;
  if (name || isFetchingCollection) return name ?? '';
  return isLumen ? 'search_filter:filter_all' : 'product:pagename_product_list';
}
