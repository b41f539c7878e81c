import { useEffectEvent } from 'react';
import { useWhileActive } from '@/utils/useWhileActive';

/** Tells how many whole seconds the app was in use, each time that the person leaves it. */
export function useSegmentTracking(onStopTracking: (seconds: number) => void, isOn = true) {
  const stop = useEffectEvent(onStopTracking);
  useWhileActive(() => {
    const start = Date.now();
    return () => stop(Math.floor((Date.now() - start) / 1000));
  }, isOn);
}
