import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/ui/Typography';
import type { CartAttribute } from '@/services/cart/types';

/** What the shopper chose for a line, such as an engraving. Keys with "_" are the apps' own marks. */
export function CartItemAttributes({ attributes = [] }: { attributes?: CartAttribute[] }) {
  const shown = attributes.filter(({ key }) => !key.includes('_'));
  return (
    <View style={styles.list}>
      {shown.map(({ key, value }) => (
        <View key={key} style={styles.row}>
          <Typography fontSize={12} fontWeight={600} numberOfLines={1} style={styles.key}>
            {key}:
          </Typography>
          <Typography fontSize={12} numberOfLines={2} style={styles.value}>
            {value}
          </Typography>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 4 },
  row: { flexDirection: 'row', gap: 6 },
  key: { flexShrink: 0, maxWidth: '50%' },
  value: { flexShrink: 1 },
});
