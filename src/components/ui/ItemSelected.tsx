import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/theme';
import type { Named } from './named';
import { TouchableOpacity } from './TouchableOpacity';
import { Typography } from './Typography';

interface ItemSelectedProps<Id> extends Named {
  id: Id;
  title: ReactNode;
  isActive?: boolean;
  disable?: boolean;
  onSelected: (id: Id) => void;
}

/** One of several choices, below each other in a sheet. */
export function ItemSelected<Id>({
  id,
  title,
  isActive = false,
  disable = false,
  onSelected,
  ...props
}: ItemSelectedProps<Id>) {
  const { theme } = useTheme();
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isActive}
      disabled={disable}
      onPress={() => onSelected(id)}
      {...props}
      style={styles.row}
    >
      {typeof title === 'string' ? (
        <Typography numberOfLines={1} fontWeight={500} style={styles.title}>
          {title}
        </Typography>
      ) : (
        title
      )}
      <View style={[styles.ring, { borderColor: isActive ? theme.text : theme.divide_color }]}>
        {isActive && <View style={[styles.disc, { backgroundColor: theme.text }]} />}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
  },
  title: { flexShrink: 1 },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { width: 12, height: 12, borderRadius: 6 },
});
