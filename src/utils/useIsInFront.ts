import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

/** Whether the screen around is in front; outside of screens nothing ever covers a video. */
export function useIsInFront() {
  const navigation = use(NavigationContext);
  const [isInFront, setInFront] = useState(() => navigation?.isFocused() ?? true);
  useEffect(() => {
    const stops = [
      navigation?.addListener('focus', () => setInFront(true)),
      navigation?.addListener('blur', () => setInFront(false)),
    ];
    return () => stops.forEach((stop) => stop?.());
  }, [navigation]);
  return isInFront;
}
