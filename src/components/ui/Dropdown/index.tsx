import NiceModal from '@ebay/nice-modal-react';
import { StyleSheet } from 'react-native';
import { colors } from '@/theme/palette';
import { HStack } from '../HStack';
import { Icon } from '../Icon';
import type { Named } from '../named';
import { TouchableOpacity } from '../TouchableOpacity';
import { Typography } from '../Typography';
import { DropDownOptionSheet, type DropDownOption } from './DropDownOptionSheet';

export type { DropDownOption };

interface DropdownProps<Value> extends Named {
  options: DropDownOption<Value>[];
  value?: Value;
  /** Shown when there is no value. */
  labelEmpty?: string;
  disabled?: boolean;
  disableBackground?: string;
  onChangeValue?: (value: Value) => void;
}

/** A field whose value is chosen in a sheet of options. */
export function Dropdown<Value>({
  options,
  value,
  labelEmpty,
  disabled,
  disableBackground = colors.disabled,
  onChangeValue,
  accessibilityLabel,
  'aria-label': name = accessibilityLabel,
  ...props
}: DropdownProps<Value>) {
  const choose = async () => {
    const chosen = await NiceModal.show(DropDownOptionSheet, { value, options });
    onChangeValue?.(chosen as Value);
  };
  const label = value ? options.find((option) => option.value === value)?.label : labelEmpty;
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      disabled={disabled}
      hitSlop={2}
      aria-haspopup="dialog"
      onPress={() => void choose()}
      {...props}
      aria-label={name && [name, label].filter(Boolean).join(', ')}
    >
      <HStack gap={8} style={[styles.field, disabled && { backgroundColor: disableBackground }]}>
        {/* The field is white in every design, and so its text is dark. */}
        <Typography numberOfLines={1} color={colors.gray1000} style={styles.label}>
          {label}
        </Typography>
        {!disabled && <Icon name="chevron-down-outline" size={20} color={colors.gray1000} />}
      </HStack>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 40,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.gray400,
    backgroundColor: colors.white,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  label: { flex: 1 },
});
