import type { ComponentType } from 'react';
import Animated, { type AnimatedProps } from 'react-native-reanimated';
import { RefreshControl } from './RefreshControl';
import { SnapList, type SnapListProps } from './SnapList';

export type FlatListProps<Item> = SnapListProps<Item>;

const defaults = {
  /** A press on an item counts at once, also while the keyboard is up. */
  keyboardShouldPersistTaps: 'handled',
  showsHorizontalScrollIndicator: false,
  showsVerticalScrollIndicator: false,
  /** Screens of rows that stay mounted: the one in view and four on each side. */
  windowSize: 9,
} as const;

/** The platform's list without scroll bars. */
export const FlatList = <Item,>({ onRefresh, refreshing, ...list }: FlatListProps<Item>) => (
  <SnapList
    {...defaults}
    refreshControl={
      onRefresh ? (
        <RefreshControl refreshing={refreshing ?? false} onRefresh={onRefresh} />
      ) : undefined
    }
    {...list}
  />
);

type AnimatedFlatListProps<Item> = AnimatedProps<SnapListProps<Item>> &
  Pick<SnapListProps<Item>, 'ref'>;

const AnimatedList = Animated.createAnimatedComponent(SnapList) as ComponentType<
  AnimatedFlatListProps<never>
>;

/** The same for lists whose scrolling drives animations: it takes animated styles and scroll handlers. */
export const AnimatedFlatList = <Item,>(props: AnimatedFlatListProps<Item>) => (
  <AnimatedList {...defaults} {...(props as AnimatedFlatListProps<never>)} />
);
