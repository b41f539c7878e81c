import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const FAR_ENOUGH = 250;

/** A finger pulls the page up or down: it follows half the way, shrinks and fades, and closes in the end. */
export function usePullAway(height: number, onClose: () => void) {
  const pulled = useSharedValue(0);
  const gesture = Gesture.Pan()
    .activeOffsetY([-12, 12])
    .failOffsetX([-16, 16])
    .onUpdate(({ translationY }) => pulled.set(translationY))
    .onEnd(({ translationY }) => {
      if (Math.abs(translationY) > FAR_ENOUGH) scheduleOnRN(onClose);
      else pulled.set(withTiming(0));
    });

  const moved = useAnimatedStyle(() => ({
    transform: [
      { translateY: (pulled.get() * 400) / height },
      { scale: 1 - Math.abs(pulled.get()) / height },
    ],
  }));
  const faded = useAnimatedStyle(() => ({ opacity: 1 - Math.abs(pulled.get()) / (2 * height) }));
  // the texts around don't move, and would lie over those of the screen behind
  const alone = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(1, Math.abs(pulled.get()) / 100),
  }));
  return { gesture, moved, faded, alone };
}
