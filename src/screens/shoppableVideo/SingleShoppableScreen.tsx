import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OfferedProduct } from '@/components/product/productDetail/OfferedProduct';
import { ProductDetailContext } from '@/components/product/productDetail/productDetailStore';
import { useProductDetailSeed } from '@/components/product/productDetail/useProductDetailSeed';
import ProductItem from '@/components/product/ProductItem';
import { ProductsSkeleton } from '@/components/product/ProductsSkeleton';
import { Apology } from '@/components/ui/Apology';
import { EndOfList } from '@/components/ui/EndOfList';
import { AnimatedFlatList } from '@/components/ui/FlatList';
import { useIsReady } from '@/components/ui/useIsReady';
import { useParams } from '@/routing/useParams';
import { useCollection } from '@/services/collections/useCollection';
import type { Product } from '@/services/products/types';
import { FirstProduct } from './FirstProduct';

const keyOf = ({ id }: Product) => id;
const GAP = 12;
const PADDING = 16;
const cardSettings = { width: '100%' }; // of its cell

/** A collection's first product as on its own page, and the whole collection below it. */
export function SingleShoppableScreen() {
  const { collection_id, title } = useParams('SingleShoppableScreen');
  const { products, isLoading, paging, ...list } = useCollection(collection_id);
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isReady = useIsReady() && !isLoading;
  const seed = useProductDetailSeed();
  const first = products?.[0];

  const translationY = useSharedValue(0);
  const context = useMemo(() => ({ translationY }), [translationY]);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) =>
    translationY.set(contentOffset.y),
  );

  // a browser's tab is called after the page
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);

  if (!first && !isLoading)
    return <Apology onRetry={list.hasFailed ? list.readAgain : undefined} />;

  const cellWidth = (width - 2 * PADDING - GAP) / 2;
  return (
    <ProductDetailContext value={context}>
      <OfferedProduct key={first?.id} product={first} seed={seed}>
        <AnimatedFlatList
          data={isReady ? products : []}
          keyExtractor={keyOf}
          renderItem={({ item }) => (
            <View style={{ width: cellWidth }}>
              <ProductItem
                product={item}
                settings={cardSettings}
                containerStyle={styles.card}
                from="Product Shoppable Video"
              />
            </View>
          )}
          numColumns={2}
          columnWrapperStyle={styles.row}
          ListEmptyComponent={<ProductsSkeleton numberOfItem={6} gap={GAP} padding={PADDING} />}
          onEndReached={paging.onEndReached}
          onEndReachedThreshold={1.5}
          onScroll={onScroll}
          scrollEventThrottle={16}
          ListHeaderComponent={first && FirstProduct}
          ListFooterComponent={isReady ? <EndOfList {...paging} /> : undefined}
          contentContainerStyle={{ paddingBottom: bottom || 24 }}
        />
      </OfferedProduct>
    </ProductDetailContext>
  );
}

const styles = StyleSheet.create({
  row: { gap: GAP, paddingHorizontal: PADDING, paddingTop: PADDING },
  card: { flexGrow: 1 },
});
