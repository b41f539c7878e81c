import { I18nManager, StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '@/theme/palette';
import { shadowStyles } from '@/theme/shadowStyles';
import { useTheme } from '@/theme/theme';

interface SliderThumbProps {
  /** For screen readers. */
  label: string;
  min: number;
  max: number;
  value: number;
  /** The value in words, where the bare number says too little. */
  valueText?: string;
  disabled?: boolean;
  /** Keys and screen readers move it by steps: 1 is towards the greater value. */
  onStep: (direction: 1 | -1) => void;
}

export const THUMB_SIZE = 30;
/** Right to left, the greater values lie on the left. */
const { isRTL } = I18nManager.getConstants();
const KEYS: Record<string, 1 | -1 | undefined> = {
  ArrowRight: isRTL ? -1 : 1,
  ArrowUp: 1,
  ArrowLeft: isRTL ? 1 : -1,
  ArrowDown: -1,
};

/** What a slider is moved by. */
export function SliderThumb({
  label,
  min,
  max,
  value,
  valueText,
  disabled = false,
  onStep,
}: SliderThumbProps) {
  const { theme } = useTheme();
  const keyboard = {
    tabIndex: disabled ? -1 : 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const direction = KEYS[event.key];
      if (!direction || disabled) return;
      event.preventDefault();
      onStep(direction);
    },
  } as ViewProps;
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={valueText}
      aria-disabled={disabled || undefined}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => {
        if (!disabled) onStep(nativeEvent.actionName === 'increment' ? 1 : -1);
      }}
      {...keyboard}
      style={[
        styles.thumb,
        shadowStyles.boxShadow_1,
        { borderColor: theme.divide_color || colors.gray400 },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  thumb: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    borderWidth: 2,
    backgroundColor: colors.white,
  },
});
