import { useEffect, type ReactNode } from 'react';
import { I18nManager, StyleSheet, useWindowDimensions, type KeyDownEvent } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { colors } from '@/theme/palette';

const SIZE = 48;
const BOTTOM_BAR = 55;
/** Of the button's lower edge above the screen's. */
const START = BOTTOM_BAR + SIZE / 2;
/** How far one press of an arrow key carries the button up or down. */
const STRIDE = SIZE;
/** Milliseconds within which a browser's click still belongs to the drag before it. */
const AFTER_DRAG = 100;
const DIRECTIONS: Record<string, { side?: 1 | -1; lift?: 1 | -1 } | undefined> = {
  ArrowLeft: { side: -1 },
  ArrowRight: { side: 1 },
  ArrowUp: { lift: -1 },
  ArrowDown: { lift: 1 },
};

interface FloatingButtonProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/** Gestures run beside the script, too. */
function now() {
  'worklet';
  return Date.now();
}

/** A round button over the screen that can be dragged out of the way. It comes to rest at the nearer side. */
export function FloatingButton({ label, onPress, children }: FloatingButtonProps) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const highest = -(height - top - bottom - START - SIZE - 2);
  const lowest = BOTTOM_BAR;
  // It starts at the end of the line; all places are counted from there.
  const far = (width - SIZE) * (I18nManager.isRTL ? 1 : -1);

  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const from = useSharedValue({ x: 0, y: 0 });
  const dragged = useSharedValue(0);

  const moveTo = (across: number, down: number) => {
    'worklet';
    x.set(Math.min(Math.max(across, Math.min(far, 0)), Math.max(far, 0)));
    y.set(Math.min(Math.max(down, highest), lowest));
  };
  // a turned phone or a resized window has its sides elsewhere
  useEffect(() => {
    x.set(x.get() === 0 ? 0 : far);
    y.set(Math.max(y.get(), highest));
  }, [x, y, far, highest]);

  const drag = Gesture.Pan()
    .minDistance(5)
    .onStart(() => from.set({ x: x.get(), y: y.get() }))
    .onUpdate(({ translationX, translationY }) =>
      moveTo(from.get().x + translationX, from.get().y + translationY),
    )
    .onEnd(() => {
      dragged.set(now());
      x.set(withTiming(Math.abs(x.get()) < Math.abs(far) / 2 ? 0 : far));
    });
  const press = () => {
    if (now() - dragged.get() > AFTER_DRAG) onPress();
  };
  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));

  const keyboard = {
    onKeyDown: (event: KeyDownEvent) => {
      const direction = DIRECTIONS[event.nativeEvent.key];
      if (!direction) return;
      event.preventDefault();
      if (direction.side) x.set(withTiming(direction.side * far > 0 ? far : 0));
      if (direction.lift) moveTo(x.get(), y.get() + direction.lift * STRIDE);
    },
  };

  return (
    <GestureDetector gesture={drag}>
      <Animated.View {...keyboard} style={[styles.place, style]}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={label}
          onPress={press}
          style={styles.button}
        >
          {children}
        </TouchableOpacity>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', end: 0, bottom: START, width: SIZE, height: SIZE, zIndex: 1 },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: 25,
    borderWidth: 4,
    borderColor: colors.gray700,
    backgroundColor: '#38383DCC',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
