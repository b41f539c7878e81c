import { useCallback, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { push } from '@/platform/push';

/** Whether the shop may send messages; nothing until that is known. Who comes back from the phone's settings is asked anew. */
export function usePushPermission() {
  const [isAllowed, setAllowed] = useState<boolean>();
  const look = useCallback(() => void push.isAllowed().then(setAllowed, () => {}), []);
  useEffect(() => {
    look();
    const follow = AppState.addEventListener('change', (state) => {
      if (state === 'active') look();
    });
    return () => follow.remove();
  }, [look]);
  const allow = () => void push.allow().then(look, () => {});
  return { isAllowed, allow };
}
