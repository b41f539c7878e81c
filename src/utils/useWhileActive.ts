import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

const nothing = () => {};

/** Runs `begin` each time that somebody comes to the app, and what it may return when they leave it. */
export function useWhileActive(begin: () => (() => void) | void, isOn = true) {
  const start = useEffectEvent(() => begin() ?? nothing);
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
