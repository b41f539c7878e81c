import { useEffect, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { DrawerMenuItem } from './menuItems';

/**
 * The pages of the menu, side by side: its list is level 0, and each entry that was opened has a level of
 * its own. Only the page in view is there, and the one that is leaving.
 */
export function useLevels() {
  const [{ opened, level }, setLevels] = useState({ opened: [] as DrawerMenuItem[], level: 0 });
  const [left, setLeft] = useState(0);
  /** The level in view; between two while the pages move. */
  const position = useSharedValue(0);
  useEffect(() => {
    position.set(
      withTiming(level, undefined, (isFinished) => {
        if (isFinished) scheduleOnRN(setLeft, level);
      }),
    );
  }, [position, level]);
  return {
    opened,
    level,
    position,
    isThere: (page: number) => page === level || page === left,
    open: (item: DrawerMenuItem) =>
      setLevels({ opened: [...opened.slice(0, level), item], level: level + 1 }),
    goTo: (to: number) => setLevels({ opened, level: to }),
  };
}
