import { StyleSheet, View } from 'react-native';
import { tickIcon } from '@/components/assets/icons';
import { colors } from '@/theme/palette';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { HStack } from './HStack';
import { SvgText } from './SvgText';
import { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity';
import { Typography } from './Typography';

interface CheckBoxProps extends Pick<
  TouchableOpacityProps,
  'style' | 'disabled' | 'onPress' | 'testID' | 'accessibilityLabel'
> {
  checked?: boolean;
  title?: string;
}

/** A box with a tick. The caller changes `checked` when it is pressed. */
export function CheckBox({ checked = false, title, disabled, ...props }: CheckBoxProps) {
  const { theme } = useTheme();
  return (
    <TouchableOpacity
      activeOpacity={0.6}
      hitSlop={14}
      accessibilityRole="checkbox"
      aria-checked={checked}
      disabled={disabled}
      {...props}
    >
      <HStack gap={8}>
        <View
          style={[
            styles.box,
            checked ? { backgroundColor: theme.button_background_color } : styles.empty,
            disabled && styles.dimmed,
          ]}
        >
          {checked && (
            <SvgText
              xml={tickIcon}
              width={12}
              height={12}
              fill={readableOn(theme.button_background_color, colors.white)}
            />
          )}
        </View>
        {title ? (
          <Typography fontWeight={500} style={styles.title}>
            {title}
          </Typography>
        ) : null}
      </HStack>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 16,
    height: 16,
    padding: 2,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  empty: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.gray500 },
  dimmed: { opacity: 0.5 },
  title: { flexShrink: 1 },
});
