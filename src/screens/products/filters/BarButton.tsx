import { StyleSheet } from 'react-native';
import { Icon, type IconProps } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTheme } from '@/theme/theme';

interface BarButtonProps extends Pick<IconProps, 'name' | 'xml' | 'size'> {
  title: string;
  accessibilityLabel?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A half of the bar above a list. */
export function BarButton({
  title,
  accessibilityLabel,
  disabled,
  onPress,
  ...icon
}: BarButtonProps) {
  const { theme } = useTheme();
  const color = theme.header_icon_color;
  return (
    <TouchableOpacity
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.off]}
    >
      <Icon {...icon} color={color} />
      <Typography numberOfLines={1} color={color} style={styles.title}>
        {title}
      </Typography>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  off: { opacity: 0.5 },
  title: { flexShrink: 1 },
});
