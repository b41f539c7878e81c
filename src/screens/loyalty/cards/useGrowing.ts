import { useEffect } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

/** Runs to the given part whenever it changes, from none at first. */
export function useGrowing(part: number) {
  const value = useSharedValue(0);
  useEffect(() => {
    value.set(withTiming(part, { duration: 800, easing: Easing.inOut(Easing.ease) }));
  }, [part, value]);
  return value;
}
