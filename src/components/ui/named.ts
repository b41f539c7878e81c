import type { ViewProps } from 'react-native';

/** What every control of the kit takes: how a screen reader calls it, and how a test finds it. */
export type Named = Pick<
  ViewProps,
  'testID' | 'accessibilityLabel' | 'accessibilityHint' | 'aria-label'
>;
