import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useBlocks } from '@/components/core/engine/useBlocks';
import { Header } from '@/components/header/Header';
import { SearchBar } from '@/components/search/SearchBar';
import { SearchIcon } from '@/components/search/SearchIcon';
import { SearchRow } from '@/components/search/SearchRow';
import { HStack } from '@/components/ui/HStack';
import { useParams } from '@/routing/useParams';
import { useNarrowing } from '@/services/search/useNarrowing';
import { useBranding } from '@/theme/theme';
import { CollectionFilterSlider } from './CollectionFilterSlider';
import { HeaderScreenView } from './components/HeaderScreenView';
import { FilterIcon } from './filters/FilterIcon';
import { ShopifyFilter } from './filters/ShopifyFilter';
import { useList } from './listContext';
import { useListTitle } from './useListTitle';

/** A search that found nothing has nothing to sort. Filters that leave nothing have to stay in reach. */
function useHasBar() {
  const { searchText, productIds, onlyTitle } = useParams('ProductsScreen');
  const { isEmpty, isLoading } = useList();
  const { isNarrowed } = useNarrowing();
  const foundNothing = Boolean(searchText) && !isLoading && isEmpty;
  return !onlyTitle && !productIds?.length && (!foundNothing || isNarrowed);
}

/** Names the list, or shows what was searched for, above the ways to sort and to narrow it. */
export function HeaderProductsScreen() {
  const { searchText, collectionId, onlyTitle } = useParams('ProductsScreen');
  const isLumen = useBranding().branding.settings?.header_type === 'lumen';
  const search = useBlocks('product_list').screenDefault?.settings?.search_type || 'search_bar';
  const found = useBlocks('search_result').screenDefault?.settings?.header_type;
  const [beganWithCollection] = useState(Boolean(collectionId));
  const title = useListTitle();
  const hasBar = useHasBar() && !isLumen;

  return (
    <HeaderScreenView style={[styles.header, !hasBar && !isLumen && styles.alone]}>
      {searchText && found !== 'title' ? (
        <SearchRow>
          <SearchBar />
        </SearchRow>
      ) : (
        <Header
          hasLine={false}
          title={title}
          hasWideSide={isLumen}
          headerRight={
            <HStack gap={12}>
              {isLumen && beganWithCollection && <FilterIcon />}
              {search === 'search_icon' && <SearchIcon size={18} />}
            </HStack>
          }
          headerBottom={search === 'search_bar' && !onlyTitle ? <SearchBar /> : null}
          customStyles={{ container: styles.title, content: styles.row }}
        />
      )}
      {isLumen && !beganWithCollection && !searchText && <CollectionFilterSlider />}
      {hasBar && <ShopifyFilter />}
    </HeaderScreenView>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: 0 },
  alone: { paddingBottom: 16 },
  title: { paddingTop: 0 },
  row: { paddingVertical: 0 },
});
