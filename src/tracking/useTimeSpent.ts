import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/**
 * Tells how many whole seconds a screen was in use, each time that the person leaves it: for another
 * screen, for another app, or for good.
 */
export function useTimeSpent(onLeave: (seconds: number) => void) {
  const isFocused = useIsFocused();
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    if (!isFocused) return undefined;
    let start: number | undefined = Date.now();
    const stop = () => {
      if (start) leave(Math.floor((Date.now() - start) / 1000));
      start = undefined;
    };
    const follow = AppState.addEventListener('change', (state) => {
      if (state !== 'active') stop();
      else start ??= Date.now();
    });
    return () => {
      follow.remove();
      stop();
    };
  }, [isFocused]);
}
