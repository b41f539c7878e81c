import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useIsInFront } from './useIsInFront';

/** Whether people see the screen around: none covers it, and they have neither gone to another app nor locked the phone. */
export function useIsSeen() {
  const [isAway, setAway] = useState(false);
  useEffect(() => {
    const follow = AppState.addEventListener('change', (state) => setAway(state === 'background'));
    return () => follow.remove();
  }, []);
  return useIsInFront() && !isAway;
}
