import type { ViewProps } from 'react-native';

export type Direction = 1 | -1;

interface Steps {
  /** The keys that lead on, and those that lead back. */
  keys: Record<string, Direction | undefined>;
  disabled?: boolean;
  onStep: (direction: Direction) => void;
}

/** For what a finger drags: keyboards and screen readers move it in steps. */
export const stepProps = ({ keys, disabled = false, onStep }: Steps) =>
  ({
    accessible: true,
    accessibilityRole: 'adjustable',
    'aria-disabled': disabled || undefined,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => {
      if (!disabled) onStep(nativeEvent.actionName === 'increment' ? 1 : -1);
    },
    tabIndex: disabled ? -1 : 0,
    onKeyDown: (event) => {
      const direction = keys[event.nativeEvent.key];
      if (!direction || disabled) return;
      event.preventDefault();
      onStep(direction);
    },
  }) satisfies ViewProps;
