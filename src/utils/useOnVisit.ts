import { useIsFocused } from '@react-navigation/native';
import { useWhileActive } from './useWhileActive';

/**
 * Runs each time that somebody comes to a screen: when it opens or is uncovered, and when they return to the app
 * there.
 */
export const useOnVisit = (act: () => void) => useWhileActive(act, useIsFocused());
