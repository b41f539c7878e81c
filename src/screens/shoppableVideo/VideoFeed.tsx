import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import {
  StyleSheet,
  View,
  type ListRenderItemInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { ShoppableVideoItem } from '@/components/core/blocks/shoppable/ShoppableVideoItem';
import { FlatList } from '@/components/ui/FlatList';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/config/constants';
import { useParams } from '@/routing/useParams';
import type { Product } from '@/services/products/types';

interface VideoFeedProps {
  products: Product[];
  hasNextPage: boolean;
  fetchMoreProducts: () => void;
  /** The page in front, counted over all rounds. */
  place: number;
  onTurn: (place: number) => void;
}

const keyOf = (_product: Product, index: number) => String(index);

/** Pages as large as the screen. After the last product the first one follows again. */
export function VideoFeed({
  products,
  hasNextPage,
  fetchMoreProducts,
  place,
  onTurn,
}: VideoFeedProps) {
  const { image_adjustment, show_product_timer } = useParams('ShoppableVideoSliderScreen');
  const isFocused = useIsFocused();
  const [{ width, height }, setSize] = useState({ width: SCREEN_WIDTH, height: SCREEN_HEIGHT });
  // Two more pages always follow: a list that grows under a finger would lose its way.
  const rounds = hasNextPage ? 1 : Math.ceil((place + 3) / products.length);
  const pages = useMemo(
    () => Array.from({ length: rounds }, () => products).flat(),
    [products, rounds],
  );

  const fetchMore = useEffectEvent(fetchMoreProducts);
  useEffect(() => {
    if (place + 3 > products.length) fetchMore();
  }, [place, products.length]);

  const rest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.y / height;
    const isAtRest = Math.abs(offset - Math.round(offset)) < 0.01; // a lifted finger may leave it in motion
    if (isAtRest) onTurn(Math.round(offset));
  };
  const renderItem = ({ item, index }: ListRenderItemInfo<Product>) => (
    <ShoppableVideoItem
      products={[item]}
      isActive={isFocused && index === place}
      isFullScreen
      width={width}
      height={height}
      cardWidth={width - 16}
      image_adjustment={image_adjustment}
      timerActive={show_product_timer}
    />
  );
  return (
    <View style={styles.feed} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <FlatList
        key={`${width} ${height}`} // a turned screen has pages of another size
        data={pages}
        keyExtractor={keyOf}
        renderItem={renderItem}
        pagingEnabled
        initialScrollIndex={place}
        initialNumToRender={1}
        windowSize={3}
        getItemLayout={(_data, index) => ({ length: height, offset: index * height, index })}
        onScrollEndDrag={rest}
        onMomentumScrollEnd={rest}
      />
    </View>
  );
}

const styles = StyleSheet.create({ feed: { flex: 1 } });
