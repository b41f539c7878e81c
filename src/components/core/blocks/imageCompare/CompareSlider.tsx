import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { HANDLE_WIDTH, Slider } from './Slider';

interface CompareSliderProps {
  before: ReactNode;
  after: ReactNode;
  width: number;
  height: number;
  borderRadius: number;
  /** What a screen reader calls the line. */
  label: string;
}

/** How far from the middle the line may rest; on a narrow frame half of the knob stays in reach. */
const FARTHEST = 170;

/** Left of the line the first picture shows, right of it the second. */
export function CompareSlider({
  before,
  after,
  width,
  height,
  borderRadius,
  label,
}: CompareSliderProps) {
  const middle = width / 2;
  const farthest = Math.min(FARTHEST, middle);
  const within = (place: number) => {
    'worklet';
    return Math.min(farthest, Math.max(-farthest, place));
  };

  /** Where the line stands, and where it last rested, both from the middle. */
  const line = useSharedValue(0);
  const rest = useSharedValue(0);
  const [told, setTold] = useState(0);
  const settle = (place: number) => {
    'worklet';
    rest.set(within(place));
    line.set(withTiming(within(place), { duration: 150 }));
    scheduleOnRN(setTold, within(place));
  };
  const drag = Gesture.Pan()
    .activeOffsetX([-3, 3])
    .failOffsetY([-12, 12])
    .onUpdate(({ translationX }) => line.set(rest.get() + translationX))
    .onEnd(({ translationX }) => settle(rest.get() + translationX));

  // Only moved, never laid out anew: the second picture moves back by as much as its window moves on.
  const edge = useDerivedValue(() => Math.max(0, middle + line.get()));
  const onwards = useAnimatedStyle(() => ({ transform: [{ translateX: edge.get() }] }));
  const back = useAnimatedStyle(() => ({ transform: [{ translateX: -edge.get() }] }));
  const along = useAnimatedStyle(() => ({ transform: [{ translateX: line.get() }] }));

  return (
    <View style={[styles.frame, { height, borderRadius }]}>
      {before}
      <Animated.View style={[StyleSheet.absoluteFill, styles.window, onwards]}>
        <Animated.View style={[styles.fill, back]}>{after}</Animated.View>
      </Animated.View>
      <GestureDetector gesture={drag} touchAction="pan-y">
        <Animated.View style={[styles.handle, { left: middle - HANDLE_WIDTH / 2 }, along]}>
          <Slider
            label={label}
            share={Math.round((50 * (middle + told)) / middle)}
            onStep={(direction) => settle(told + (direction * width) / 10)}
          />
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  window: { overflow: 'hidden' },
  fill: { flex: 1 },
  handle: { position: 'absolute', top: 0, bottom: 0, width: HANDLE_WIDTH },
});
