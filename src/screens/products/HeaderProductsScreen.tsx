import { StyleSheet } from 'react-native';
import { Header } from '@/components/header/Header';
import { useParams } from '@/navigation/routing/useParams';
import { useListedCollection } from '@/services/search/useListedCollection';
import { useProducts } from '@/services/search/useProducts';
import { HeaderScreenView } from './components/HeaderScreenView';
import { SortButton } from './SortButton';

/** Names the list and offers its orders. */
export function HeaderProductsScreen() {
  const { title, searchText, collection, productIds, onlyTitle } = useParams('ProductsScreen');
  const { collectionDetail, isFetchingCollection } = useListedCollection();
  const { products, isLoading, sortKeyArray } = useProducts();
  const name = collectionDetail?.title || collection?.title || title || searchText;
  const isEmpty = !isLoading && products?.length === 0;
  const canSort = !onlyTitle && !productIds?.length && !isEmpty && sortKeyArray.length > 1;
  return (
    <HeaderScreenView style={styles.header}>
      <Header
        title={name || (isFetchingCollection ? '' : 'product:pagename_product_list')}
        customStyles={{ container: styles.title, content: styles.row }}
      />
      {canSort ? <SortButton /> : null}
    </HeaderScreenView>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: 8 },
  title: { paddingTop: 0 },
  row: { paddingVertical: 0 },
});
