import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** "screen" counts only while the screen is in front, "app" whatever is shown. */
type Mode = 'screen' | 'app';

/** A tick each second while the app is in use, from `onActive` until `clearActive`. */
export function useTimeActive() {
  const [wanted, setWanted] = useState<{ mode: Mode; tick: () => void }>();
  const isFocused = useIsFocused();
  const tick = wanted && (wanted.mode === 'app' || isFocused) ? wanted.tick : undefined;

  useEffect(() => {
    if (!tick) return undefined;
    let timer: ReturnType<typeof setInterval>;
    const follow = (state: string) => {
      clearInterval(timer);
      if (state === 'active') timer = setInterval(tick, 1000);
    };
    follow('active');
    const subscription = AppState.addEventListener('change', follow);
    return () => {
      clearInterval(timer);
      subscription.remove();
    };
  }, [tick]);

  return {
    onActive: useCallback(
      (mode: Mode, onTick: () => void) => setWanted({ mode, tick: onTick }),
      [],
    ),
    clearActive: useCallback(() => setWanted(undefined), []),
  };
}
