import { useEffect } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useScreenContext } from './ScreenProvider';

export interface EndReachedProps {
  /** Called at every scroll event near the end of the content; the screen itself holds back repeats. */
  onEndReached?: ((info: { distanceFromEnd: number }) => void) | null;
  /** How near that is, in heights of the visible part; 1.5 by default. */
  onEndReachedThreshold?: number | null;
}

/** Follows the scrolling of a screen's body, on the thread that draws it. */
export function useScrollScreen({ onEndReached, onEndReachedThreshold }: EndReachedProps) {
  const [, set] = useScreenContext(() => undefined);
  const scrollY = useSharedValue(0);
  useEffect(() => set({ scrollY }), [set, scrollY]);

  const threshold = onEndReachedThreshold ?? 1.5;
  const scrollHandler = useAnimatedScrollHandler(
    ({ contentOffset, contentSize, layoutMeasurement }) => {
      const distanceFromEnd = contentSize.height - layoutMeasurement.height - contentOffset.y;
      if (onEndReached && distanceFromEnd < threshold * layoutMeasurement.height)
        scheduleOnRN(onEndReached, { distanceFromEnd });
      scrollY.set(contentOffset.y);
    },
  );
  return { scrollHandler };
}
