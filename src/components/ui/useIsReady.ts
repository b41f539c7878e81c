import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

/** Longer than any opening transition: a screen that opens without one never reports its end. */
const LONGEST_TRANSITION = 500;

/** False until the screen around has opened. Screens with long lists or video wait for it. */
export function useIsReady() {
  const navigation = use(NavigationContext);
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    const state = navigation?.getState();
    const isPushed = state?.type === 'stack' && state.index > 0;
    const ready = () => setReady(true);
    const timer = setTimeout(ready, isPushed ? LONGEST_TRANSITION : 0);
    const stop = navigation?.addListener('transitionEnd' as never, ready);
    return () => {
      clearTimeout(timer);
      stop?.();
    };
  }, [navigation]);

  return isReady;
}
