import { useEffect, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Milliseconds. */
const OPENING = 300;
const CLOSING = 220;

/** `progress` runs from 0, closed, to 1, open. The menu is present until it is out of sight again. */
export function useMenuMotion(isOpen: boolean) {
  const progress = useSharedValue(0);
  const [isPresent, setPresent] = useState(isOpen);
  if (isOpen && !isPresent) setPresent(true);

  useEffect(() => {
    const motion = { duration: isOpen ? OPENING : CLOSING, easing: Easing.out(Easing.cubic) };
    progress.set(
      withTiming(isOpen ? 1 : 0, motion, (isFinished) => {
        if (isFinished && !isOpen) scheduleOnRN(setPresent, false);
      }),
    );
  }, [isOpen, progress]);

  return { progress, isPresent };
}
