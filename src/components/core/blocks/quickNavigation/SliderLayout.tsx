import { useCallback, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View, type ListRenderItemInfo } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useBlockData } from '@/components/core/engine/blockData';
import { AnimatedFlatList } from '@/components/ui/FlatList';
import { swipedBy, TOWARDS_END } from '@/components/ui/SnapList/swipedBy';
import type { DesignSettings } from '@/stores/branding';
import { useTheme } from '@/theme/theme';
import { NavigationItem, TILE } from './NavigationItem';
import { shortcutsOf, type QuickNavigationEntry } from './shortcuts';

const TRACK = 40;
const keyOf = (_item: unknown, index: number) => String(index);

/** Shortcuts in a row, with a small bar that tells how far it is scrolled. */
export function SliderLayout({ data }: { data: DesignSettings }) {
  const { theme } = useTheme();
  const { paddingHorizontalBlock: padding } = useBlockData();
  const { width } = useWindowDimensions();
  const shortcuts = useMemo(() => shortcutsOf(data), [data]);
  // known before anything is measured: the bar would come late and move the page
  const contentWidth = shortcuts.length * TILE + 2 * padding;
  const isLong = contentWidth > width;

  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => offset.set(swipedBy(event)));
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: (TOWARDS_END * TRACK * offset.get()) / contentWidth }],
  }));

  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<QuickNavigationEntry>) => (
      <NavigationItem item={item} data={data} typeRender="slider" />
    ),
    [data],
  );
  return (
    <View style={{ gap: Number(data.gap ?? 12) || 0 }}>
      <AnimatedFlatList
        horizontal
        data={shortcuts}
        keyExtractor={keyOf}
        renderItem={renderItem}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={{ marginHorizontal: -padding }}
        contentContainerStyle={{ paddingHorizontal: padding }}
      />
      {isLong ? (
        <View aria-hidden style={[styles.track, { backgroundColor: theme.divide_color }]}>
          <Animated.View
            style={[
              styles.thumb,
              { width: (width / contentWidth) * TRACK, backgroundColor: theme.text },
              moved,
            ]}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { alignSelf: 'center', width: TRACK, height: 2, borderRadius: 12, overflow: 'hidden' },
  thumb: { height: '100%', borderRadius: 12 },
});
