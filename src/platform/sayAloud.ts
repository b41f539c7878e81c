import { AccessibilityInfo } from 'react-native';

/** Tells who listens to the screen, after what an iPhone is reading out at the moment or in its place. */
export const sayAloud = (text: string, when: 'after' | 'now') =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: when === 'after' });
