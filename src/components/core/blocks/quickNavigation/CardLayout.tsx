import { useCallback, useMemo, useRef, useState } from 'react';
import { useWindowDimensions, View, type FlatList, type ListRenderItemInfo } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { AnimatedFlatList } from '@/components/ui/FlatList';
import { swipedBy, TOWARDS_END } from '@/components/ui/SnapList/swipedBy';
import { useWidened } from '@/components/ui/SnapList/useWidened';
import { parseDimensionValue } from '@/theme/parseStyleSetting';
import { PageIndicator } from './PageIndicator';
import { RenderItemCard } from './RenderItemCard';
import { shortcutsOf, type QuickNavigationEntry } from './shortcuts';

const keyOf = (_item: unknown, index: number) => String(index);

/** Shortcuts on wide cards, one in front at a time. */
export function CardLayout({ settings = {}, elements }: ElementProps) {
  const { width } = useWindowDimensions();
  const { paddingHorizontalBlock: padding } = useBlockData();
  const shortcuts = useMemo(() => shortcutsOf(settings), [settings]);
  const gutter = padding || 16;
  const cardWidth = Number(parseDimensionValue(settings.width, width)) || 0.8 * width;
  const side = Math.max(0, (width - cardWidth) / 2);

  const list = useRef<FlatList<QuickNavigationEntry>>(null);
  const page = useSharedValue(0);
  const [current, setCurrent] = useState(0);
  const onScroll = useAnimatedScrollHandler((event) => {
    const before = Math.round(page.get());
    page.set(swipedBy(event) / cardWidth);
    if (Math.round(page.get()) !== before) scheduleOnRN(setCurrent, Math.round(page.get()));
  });
  const onContentSizeChange = useWidened(cardWidth, () =>
    list.current?.scrollToOffset({ offset: current * cardWidth, animated: false }),
  );
  // Cards rest in the middle, but the first one begins where the rest of the screen does.
  const lead = TOWARDS_END * (gutter / 2 - side);
  const aligned = useAnimatedStyle(() => ({
    transform: [{ translateX: lead * Math.min(1, Math.max(0, 1 - page.get())) }],
  }));

  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<QuickNavigationEntry>) => (
      <Animated.View style={[{ width: cardWidth, paddingHorizontal: gutter / 2 }, aligned]}>
        <RenderItemCard
          item={item}
          settings={settings}
          elements={elements}
          isCurrent={index === current}
        />
      </Animated.View>
    ),
    [cardWidth, gutter, aligned, settings, elements, current],
  );
  return (
    <View>
      <AnimatedFlatList
        ref={list}
        horizontal
        data={shortcuts}
        keyExtractor={keyOf}
        renderItem={renderItem}
        onContentSizeChange={onContentSizeChange}
        snapToInterval={cardWidth}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={{ marginHorizontal: -padding }}
        // the room below is for the shadow as well
        contentContainerStyle={{ paddingHorizontal: side, paddingBottom: gutter }}
      />
      <PageIndicator count={shortcuts.length} current={page} />
    </View>
  );
}
