import { StyleSheet, View } from 'react-native';
import { SensorVisibleBlockProvider } from '@/components/core/engine/visibleBlocks';
import { SearchRow } from '@/components/search/SearchRow';
import { HeaderScreenView } from '@/screens/products/components/HeaderScreenView';
import { SearchField } from './components/SearchField';
import { SearchProductScreen } from './SearchProductScreen';

/** Where a search begins: the field, and under it what the merchant's design proposes. */
export const SearchProductScreenProvider = () => (
  <SensorVisibleBlockProvider>
    <View style={styles.header}>
      <HeaderScreenView>
        <SearchRow>
          <SearchField />
        </SearchRow>
      </HeaderScreenView>
    </View>
    <SearchProductScreen />
  </SensorVisibleBlockProvider>
);

// what hangs from the field lies over the list
const styles = StyleSheet.create({ header: { zIndex: 1 } });
