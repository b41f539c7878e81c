import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTheme } from '@/theme/theme';

interface SettingRowProps {
  title: string;
  /** What is chosen now. */
  value?: string | null;
  picture?: ReactNode;
  /** In a list to choose from: whether this row is the choice. Without it the row leads to a page. */
  isChosen?: boolean;
  /** The choice has been made, and is about to count. */
  isWaiting?: boolean;
  onPress: () => void;
}

/** One line of a settings page. */
export function SettingRow({ title, value, picture, isChosen, ...row }: SettingRowProps) {
  const { isWaiting, onPress } = row;
  const { theme } = useTheme();
  const isChoice = isChosen !== undefined;
  return (
    <TouchableOpacity
      role={isChoice ? 'radio' : 'button'}
      aria-checked={isChosen}
      aria-busy={isWaiting}
      onPress={onPress}
      style={[styles.row, { borderColor: theme.border }]}
    >
      {picture}
      <Typography fontSize={16} style={styles.title}>
        {title}
      </Typography>
      {value ? <Typography colorVariant="secondary">{value}</Typography> : null}
      {isWaiting ? (
        <ActivityIndicator size={24} color={theme.button_background_color} />
      ) : isChoice ? (
        <Icon
          name={isChosen ? 'circle-check' : 'circle-outline'}
          size={24}
          color={isChosen ? theme.button_background_color : theme.border}
        />
      ) : (
        <Icon name="chevron-right" size={18} color={theme.text} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 53,
    paddingVertical: 8,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  title: { flex: 1 },
});
