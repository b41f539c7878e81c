import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/ui/Typography';

interface DetailRowProps {
  label: string;
  /** A text, or what is drawn in its place. */
  value: ReactNode;
  isStrong?: boolean;
  isSmall?: boolean;
}

/** A label with its value at the end of the line, or below it when both don't fit. */
export const DetailRow = ({ label, value, isStrong = false, isSmall = false }: DetailRowProps) => {
  const look = { fontWeight: isStrong ? 600 : undefined, fontSize: isSmall ? 12 : undefined };
  return (
    <View style={styles.row}>
      <Typography {...look} colorVariant={isStrong ? 'text' : 'secondary'}>
        {label}
      </Typography>
      <View style={styles.value}>
        {typeof value === 'string' ? (
          <Typography {...look} textAlign="right">
            {value}
          </Typography>
        ) : (
          value
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, rowGap: 2 },
  // on phones one that may shrink would never move to a line of its own
  value: { flexGrow: 1, maxWidth: '100%', alignItems: 'flex-end' },
});
