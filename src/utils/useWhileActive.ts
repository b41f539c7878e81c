import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs `begin` each time that somebody comes to the app, and what it returns when they leave it. */
export function useWhileActive(begin: () => () => void, isOn = true) {
  const start = useEffectEvent(begin);
  useEffect(() => {
    if (!isOn) return undefined;
    let end: (() => void) | undefined = start();
    const stop = () => {
      end?.();
      end = undefined;
    };
    const follow = AppState.addEventListener('change', (state) => {
      if (state !== 'active') stop();
      else end ??= start();
    });
    return () => {
      follow.remove();
      stop();
    };
  }, [isOn]);
}
