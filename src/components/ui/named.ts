import type { ViewProps } from 'react-native';

/** For words beside a control whose name they are: phones would read them twice. */
export const silentOnPhones = {
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;

/** What every control of the kit takes: how a screen reader calls it, and how a test finds it. */
export type Named = Pick<
  ViewProps,
  'testID' | 'accessibilityLabel' | 'accessibilityHint' | 'aria-label'
>;
