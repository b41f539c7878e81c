import { StyleSheet, View } from 'react-native';
import { SensorVisibleBlockProvider } from '@/components/core/engine/visibleBlocks';
import { useOpening } from '@/routing/useOpening';
import { HeaderProductsScreen } from './HeaderProductsScreen';
import { ListProvider } from './listContext';
import { ProductsScreen } from './ProductsScreen';

/**
 * A list of products: a collection, what a search found, or the whole shop. A link to another one finds none of the
 * filters that were chosen here.
 */
export const ProductScreenProvider = () => (
  <SensorVisibleBlockProvider key={useOpening()}>
    <ListProvider>
      <View style={styles.header}>
        <HeaderProductsScreen />
      </View>
      <ProductsScreen />
    </ListProvider>
  </SensorVisibleBlockProvider>
);

// its shadow falls on the list
const styles = StyleSheet.create({ header: { zIndex: 1 } });
