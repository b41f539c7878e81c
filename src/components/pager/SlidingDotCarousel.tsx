import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { colors } from '@/theme/palette';

interface SlidingDotCarouselProps {
  /** How many pages there are. */
  length: number;
  currentIndex: number;
  /** So many full dots show at once; smaller ones beside them tell of further pages. */
  maxIndicators: number;
  /** Of a full dot. */
  size?: number;
  /** At each side of a dot. */
  gap?: number;
  colorActive?: string;
  /** Over the lower edge of what holds the dots, or in the row where they stand. */
  position?: 'inside' | 'outside';
  containerStyle?: StyleProp<ViewStyle>;
}

/** Of the dots beside the full ones, from the nearest on; pages further out have none. */
const SHRINKING = [0.75, 0.5];

/** The dots under pages that are swiped through; the one of the page in front stands out. */
export function SlidingDotCarousel({
  length,
  currentIndex,
  maxIndicators,
  size = 8,
  gap = 3,
  colorActive = colors.black,
  position = 'inside',
  containerStyle,
}: SlidingDotCarouselProps) {
  const [firstFull, setFirstFull] = useState(0);
  const end = Math.max(length - maxIndicators, 0);
  const first = Math.min(
    Math.max(firstFull, currentIndex - maxIndicators + 1, 0),
    Math.max(currentIndex, 0),
    end,
  );
  if (first !== firstFull) setFirstFull(first);

  const diameterOf = (index: number) => {
    if (index === currentIndex) return size + 1;
    const outside = Math.max(first - index, index - first - maxIndicators + 1, 0);
    return outside === 0 ? size : size * (SHRINKING[outside - 1] ?? 0);
  };
  // One more on each side, so that dots grow out of nothing.
  const from = Math.max(first - SHRINKING.length - 1, 0);
  const to = Math.min(first + maxIndicators + SHRINKING.length + 1, length);

  return (
    <View aria-hidden style={[styles.row, position === 'inside' && styles.inside, containerStyle]}>
      {Array.from({ length: Math.max(to - from, 0) }, (_, place) => {
        const index = from + place;
        const isCurrent = index === currentIndex;
        const diameter = diameterOf(index);
        return (
          <Animated.View
            key={index}
            style={[styles.slot, changing, { width: diameter && diameter + 2 * gap }]}
          >
            <Animated.View
              style={[
                styles.dot,
                changing,
                { width: diameter, height: diameter, backgroundColor: colorActive },
                isCurrent ? styles.current : styles.other,
              ]}
            />
          </Animated.View>
        );
      })}
    </View>
  );
}

const changing = { transitionProperty: 'all', transitionDuration: 300 } as const;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  inside: { position: 'absolute', bottom: 10, width: '100%', zIndex: 999 },
  slot: { alignItems: 'center', overflow: 'hidden' },
  dot: { borderRadius: 100, borderColor: colors.white },
  current: { opacity: 1, borderWidth: 0.5 },
  other: { opacity: 0.5, borderWidth: 0 },
});
