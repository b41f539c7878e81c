import { useRef, useState, type ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, type FlatList } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { colors } from '@/theme/palette';
import { SnapList } from '../SnapList';
import { pageRest } from '../SnapList/pageRest';
import { useArrowKeys } from './browser';
import type { PageProps } from './Page';

interface PagerProps<Item> {
  data: Item[];
  /** The page in front. Its owner moves it along when `onTurn` tells of a new one. */
  index: number;
  onTurn: (index: number) => void;
  onClose: () => void;
  /** Draws a page; a picture takes the `Page` with what comes last. */
  renderPage: (item: Item, index: number, picture: Omit<PageProps, 'address'>) => ReactElement;
}

/** Pages over the full screen: swipe for the next, pull a picture away to close. */
export function Pager<Item>({ data, index, onTurn, onClose, renderPage }: PagerProps<Item>) {
  const { width, height } = useWindowDimensions();
  const list = useRef<FlatList<Item>>(null);
  // the width of the screen that a picture was enlarged on: a turned phone starts afresh
  const [zoomedAt, setZoomedAt] = useState<number>();
  const isZoomed = zoomedAt === width;
  const pulled = useSharedValue(0);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: pulled.get() }] }));
  /** What lies behind shows through while a picture is being pulled away. */
  const dimmed = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(0.6, Math.abs(pulled.get()) / height),
  }));

  useArrowKeys((pages) => {
    if (data[index + pages] && !isZoomed) list.current?.scrollToIndex({ index: index + pages });
  });
  const picture = {
    width,
    height,
    pulled,
    onZoom: (isEnlarged: boolean) => setZoomedAt(isEnlarged ? width : undefined),
    onClose,
  };

  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, styles.dark, dimmed]} />
      <Animated.View style={[styles.fill, moved]}>
        <SnapList
          key={width}
          ref={list}
          horizontal
          pagingEnabled
          scrollEnabled={!isZoomed}
          showsHorizontalScrollIndicator={false}
          data={data}
          keyExtractor={(_item, place) => String(place)}
          windowSize={3}
          initialScrollIndex={index}
          getItemLayout={(_data, place) => ({ length: width, offset: place * width, index: place })}
          {...pageRest({ width, count: data.length }, (next) => {
            if (next !== index && data[next]) onTurn(next);
          })}
          renderItem={({ item, index: place }) => renderPage(item, place, picture)}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  dark: { backgroundColor: colors.black },
});
