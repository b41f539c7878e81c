import { useRef, useState } from 'react';
import { StyleSheet, View, type FlatList as PlatformList } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { Button } from '@/components/ui/Button';
import { AnimatedFlatList, FlatList } from '@/components/ui/FlatList';
import { GridList } from '@/components/ui/GridList';
import { HStack } from '@/components/ui/HStack';
import { Image } from '@/components/ui/Image';
import { Typography } from '@/components/ui/Typography';
import { toDemo } from '@/platform/demo';
import { useTheme } from '@/theme/theme';

const GOODS = [
  'ceramic-mug-teal',
  'canvas-tote-olive',
  'linen-shirt-tan',
  'organic-tee-teal',
  'bath-towel-white',
];
const picture = (index: number) =>
  toDemo(`https://cdn.quenlo.test/products/${GOODS[index % GOODS.length]}.webp?v=1`);
const orders = Array.from({ length: 5000 }, (_, index) => index);

function Row({ index }: { index: number }) {
  const { theme } = useTheme();
  return (
    <HStack testID="row" gap={12} style={[styles.row, { borderColor: theme.divide_color }]}>
      <Image source={picture(index)} style={styles.thumb} />
      <View>
        <Typography fontWeight={600}>Order {index + 1}</Typography>
        <Typography colorVariant="secondary">Two parcels, delivered</Typography>
      </View>
    </HStack>
  );
}

export default function Lists() {
  const { theme } = useTheme();
  const slides = useRef<PlatformList<string>>(null);
  const [page, setPage] = useState(0);
  const scrolled = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.x));
  const dot = useAnimatedStyle(() => ({ transform: [{ translateX: scrolled.get() / 20 }] }));
  const [isFetching, setFetching] = useState(false);
  const [visits, setVisits] = useState(1);
  const refresh = () => {
    setFetching(true);
    setTimeout(() => {
      setFetching(false);
      setVisits((count) => count + 1);
    }, 800);
  };
  return (
    <View style={{ gap: 12 }}>
      <Typography fontWeight={600}>Page {page + 1} of 5</Typography>
      <AnimatedFlatList
        ref={slides}
        testID="slides"
        onScroll={follow}
        horizontal
        data={GOODS}
        snapToInterval={248}
        decelerationRate="fast"
        contentContainerStyle={{ gap: 8 }}
        onMomentumScrollEnd={(event) =>
          setPage(Math.round(event.nativeEvent.contentOffset.x / 248))
        }
        renderItem={({ index }) => <Image source={picture(index)} style={styles.slide} />}
      />
      <Animated.View
        testID="dot"
        style={[styles.dot, { backgroundColor: theme.button_background_color }, dot]}
      />
      <Button
        title="Next"
        onPress={() => slides.current?.scrollToOffset({ offset: (page + 1) * 248 })}
      />
      <Typography fontWeight={600}>5000 orders, fetched {visits} times</Typography>
      <FlatList
        testID="orders"
        style={{ height: 320 }}
        data={orders}
        keyExtractor={String}
        refreshing={isFetching}
        onRefresh={refresh}
        renderItem={({ item }) => <Row index={item} />}
      />
      <GridList
        data={GOODS}
        numColumns={3}
        gap={8}
        paddingContainer={16}
        scrollEnabled={false}
        renderItem={({ index }) => <Image source={picture(index)} style={styles.tile} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 72, borderBottomWidth: 1 },
  thumb: { width: 48, height: 48, borderRadius: 8 },
  slide: { width: 240, height: 160, borderRadius: 12 },
  dot: { width: 12, height: 4, borderRadius: 2 },
  tile: { width: '100%', aspectRatio: 1, borderRadius: 12 },
});
