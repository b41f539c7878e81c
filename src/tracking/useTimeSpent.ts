import { useIsFocused } from '@react-navigation/native';
import { useSegmentTracking } from './useSegmentTracking';

/**
 * Tells how many whole seconds a screen was in use, each time that the person leaves it: for another
 * screen, for another app, or for good.
 */
export const useTimeSpent = (onLeave: (seconds: number) => void) =>
  useSegmentTracking(onLeave, useIsFocused());
