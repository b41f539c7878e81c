import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { TOWARDS_END } from '@/components/ui/SnapList/swipedBy';
import { colors } from '@/theme/palette';

interface ProductGiftSliderIndicatorProps {
  /** How far the row has been swiped. */
  offset: SharedValue<number>;
  contentWidth: number;
}

/** Shows which part of a row is in sight. Fingers and keys use the row itself. */
export function ProductGiftSliderIndicator({
  offset,
  contentWidth,
}: ProductGiftSliderIndicatorProps) {
  const [track, setTrack] = useState(0);
  const ratio = Math.max(1, contentWidth / (track || contentWidth));
  const thumb = useAnimatedStyle(() => ({
    width: track / ratio,
    transform: [{ translateX: (TOWARDS_END * offset.get()) / ratio }],
  }));
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setTrack(nativeEvent.layout.width)}
      style={styles.track}
    >
      <Animated.View testID="mark" style={[styles.thumb, thumb]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, borderRadius: 28, overflow: 'hidden', backgroundColor: colors.gray300 },
  thumb: { height: 8, borderRadius: 28, backgroundColor: colors.gray600 },
});
