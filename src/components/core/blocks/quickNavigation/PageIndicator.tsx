import { PixelRatio, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { TOWARDS_END } from '@/components/ui/SnapList/swipedBy';
import { useTheme } from '@/theme/theme';

interface PageIndicatorProps {
  /** How many pages there are. */
  count: number;
  /** The page in front; 1.5 halfway between the second and the third. */
  current: SharedValue<number>;
}

/** A dash for each page; the colour runs from one into the next while the pages are swiped. */
export const PageIndicator = ({ count, current }: PageIndicatorProps) => (
  <View aria-hidden style={styles.row}>
    {Array.from({ length: count }, (_, index) => (
      <IndicatorTrain key={index} index={index} current={current} />
    ))}
  </View>
);

/** The coloured dash is a train that passes behind a window as long as itself. */
function IndicatorTrain({
  index,
  current,
}: Pick<PageIndicatorProps, 'current'> & { index: number }) {
  const { theme } = useTheme();
  const passing = useAnimatedStyle(() => ({
    transform: [
      { translateX: TOWARDS_END * LENGTH * Math.min(1, Math.max(-1, current.get() - index)) },
    ],
  }));
  const fill = [StyleSheet.absoluteFill, { backgroundColor: theme.text }];
  return (
    <View style={styles.dash}>
      <View style={[fill, styles.resting]} />
      <Animated.View style={[fill, passing]} />
    </View>
  );
}

// An even number of pixels keeps the round ends even.
const SIZE = 2 * PixelRatio.roundToNearestPixel(1);
const LENGTH = 9 * SIZE;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6, pointerEvents: 'none' },
  dash: { width: LENGTH, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden' },
  resting: { opacity: 0.2 },
});
