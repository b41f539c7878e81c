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
import { EndOfList } from '@/components/ui/EndOfList';
import { FlatList } from '@/components/ui/FlatList';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/config/constants';
import { useParams } from '@/routing/useParams';
import type { Product } from '@/services/products/types';
import { colors } from '@/theme/palette';
import type { Paging } from '@/utils/usePaging';

interface VideoFeedProps {
  products: Product[];
  hasNextPage: boolean;
  paging: Paging;
  /** The page in front, counted over all rounds. */
  place: number;
  onTurn: (place: number) => void;
}

/** A product's page, or the one that stands for what is not read yet. */
type Page = Product | undefined;

const keyOf = (_page: Page, index: number) => String(index);

/** Pages as large as the screen. After the last product the first one follows again. */
export function VideoFeed({ products, hasNextPage, paging, place, onTurn }: VideoFeedProps) {
  const { image_adjustment, show_product_timer } = useParams('ShoppableVideoSliderScreen');
  const isFocused = useIsFocused();
  const [{ width, height }, setSize] = useState({ width: SCREEN_WIDTH, height: SCREEN_HEIGHT });
  // Two more pages always follow: a list that grows under a finger would lose its way.
  const rounds = Math.ceil((place + 3) / products.length);
  const pages = useMemo(
    (): Page[] =>
      hasNextPage
        ? [...products, undefined]
        : Array.from({ length: rounds }, () => products).flat(),
    [products, hasNextPage, rounds],
  );

  const reachEnd = useEffectEvent(paging.onEndReached);
  useEffect(() => {
    if (place + 3 > products.length) reachEnd();
  }, [place, products.length]);

  const rest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.y / height;
    const isAtRest = Math.abs(offset - Math.round(offset)) < 0.01; // a lifted finger may leave it in motion
    if (isAtRest) onTurn(Math.round(offset));
  };
  const renderItem = ({ item, index }: ListRenderItemInfo<Page>) =>
    item ? (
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
    ) : (
      <View style={[styles.end, { height }]}>
        <EndOfList {...paging} color={colors.white} />
      </View>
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

const styles = StyleSheet.create({ feed: { flex: 1 }, end: { justifyContent: 'center' } });
