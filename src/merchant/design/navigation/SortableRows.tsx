import { createContext, use, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  type AnimatedRef,
} from 'react-native-reanimated';
import Sortable, { useItemContext, type DropIndicatorComponentProps } from 'react-native-sortables';
import { hasMouse } from '@/platform/hasMouse';
import { colors } from '@/theme/palette';
import type { MoveHandleProps } from './MoveHandle';

/** What rows need of the page that they stand in. */
export const SortablePage = createContext<{
  /** The page moves on while a row is held at its edge. */
  scrollRef?: AnimatedRef<Animated.ScrollView>;
  /** The page should not scroll while a row is held. */
  onDragging?: (isDragging: boolean) => void;
}>({});

interface SortableRowsProps<Item> {
  data: Item[];
  keyOf: (item: Item) => string;
  /** `place` belongs on the row's handle. */
  renderRow: (item: Item, place: Omit<MoveHandleProps, 'label'>) => ReactElement;
  disabled?: boolean;
  onSort: (data: Item[]) => void;
}

/** Rows whose order a merchant changes by finger, mouse, keyboard or screen reader. */
export function SortableRows<Item>({
  data,
  keyOf,
  renderRow,
  disabled = false,
  onSort,
}: SortableRowsProps<Item>) {
  const { scrollRef, onDragging } = use(SortablePage);
  const move = (from: number, to: number) => {
    const moved = [...data];
    moved.splice(to, 0, ...moved.splice(from, 1));
    onSort(moved);
  };
  return (
    <Sortable.Grid
      columns={1}
      rowGap={12}
      data={data}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <Lifted>
          {renderRow(item, {
            index,
            count: data.length,
            disabled,
            onStep: (direction) => move(index, index + direction),
          })}
        </Lifted>
      )}
      sortEnabled={!disabled}
      dragActivationDelay={100}
      // a finger that moves sooner scrolls the page, a mouse never does
      dragActivationFailOffset={hasMouse ? Infinity : undefined}
      overDrag="vertical"
      // else a row that is lifted jumps sideways in a browser
      enableActiveItemSnap={false}
      activeItemScale={1.02}
      inactiveItemOpacity={1}
      scrollableRef={scrollRef}
      showDropIndicator
      DropIndicatorComponent={PlaceHolderDragDrop}
      onDragStart={() => onDragging?.(true)}
      onDragEnd={({ fromIndex, toIndex }) => {
        onDragging?.(false);
        if (fromIndex !== toIndex) move(fromIndex, toIndex);
      }}
    />
  );
}

/** The ground of a row, which brightens and rises while the row is held. */
function Lifted({ children }: { children: ReactElement }) {
  const { activationAnimationProgress: progress } = useItemContext();
  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [colors.gray300, colors.white]),
    boxShadow: `0 4px 12px rgba(0, 0, 0, ${0.16 * progress.get()})`,
  }));
  return <Animated.View style={[styles.ground, ground]}>{children}</Animated.View>;
}

/** Where a row lands when it is let go. */
const PlaceHolderDragDrop = ({ style }: DropIndicatorComponentProps) => (
  <View style={[style, styles.slot]}>
    <View style={styles.line} />
    <View style={styles.ring} />
  </View>
);

const styles = StyleSheet.create({
  ground: { borderRadius: 8 },
  slot: { justifyContent: 'flex-end', borderWidth: 0, backgroundColor: 'transparent' },
  // in the gap between two rows, where the row that is held does not cover it
  line: { height: 2, marginBottom: -7, backgroundColor: colors.blue700 },
  ring: {
    position: 'absolute',
    start: 0,
    bottom: -11,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 2,
    borderColor: colors.blue700,
    backgroundColor: colors.white,
  },
});
