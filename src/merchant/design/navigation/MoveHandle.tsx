import { StyleSheet, View, type ViewProps } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';
import { dragIcon } from '../../icons';

export interface MoveHandleProps {
  /** What the row is called. */
  label: string;
  /** Counted from 0. */
  index: number;
  count: number;
  disabled?: boolean;
  /** Keys and screen readers move the row by one place: 1 is down. */
  onStep: (direction: 1 | -1) => void;
}

const KEYS: Record<string, 1 | -1 | undefined> = { ArrowUp: -1, ArrowDown: 1 };

/** Shows that a row can be moved. A finger or a mouse takes the row anywhere, the keyboard takes this. */
export function MoveHandle({ label, index, count, disabled = false, onStep }: MoveHandleProps) {
  const { t } = useTranslation();
  const step = (direction: 1 | -1) => {
    const place = index + direction;
    if (!disabled && place >= 0 && place < count) onStep(direction);
  };
  const keyboard = {
    tabIndex: disabled ? -1 : 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const direction = KEYS[event.key];
      if (!direction) return;
      event.preventDefault();
      step(direction);
    },
  } as ViewProps;
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      aria-label={t('zudovod_design:place_of', { item: label })}
      aria-orientation="vertical"
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={index + 1}
      aria-valuetext={`${index + 1} / ${count}`}
      aria-disabled={disabled || undefined}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        step(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      {...keyboard}
      style={styles.handle}
    >
      <Icon xml={dragIcon} color={colors.gray700} />
    </View>
  );
}

const styles = StyleSheet.create({
  handle: { width: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
});
