import { StyleSheet, View } from 'react-native';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { useTheme } from '@/theme/theme';

/** What a list of orders looks like before it is there. */
export function SkeletonOrderScreen() {
  const { theme } = useTheme();
  return (
    <SkeletonContainer style={styles.list}>
      {[0, 1, 2].map((card) => (
        <View key={card} style={[styles.card, { borderColor: theme.border }]}>
          <View style={styles.ends}>
            <SkeletonItem width={80} height={18} />
            <SkeletonItem width={72} height={18} />
          </View>
          <View style={styles.row}>
            <SkeletonItem width={42} height={42} />
            <View style={styles.texts}>
              <SkeletonItem width="90%" height={14} />
              <SkeletonItem width="60%" height={14} />
            </View>
          </View>
          <SkeletonItem width="100%" height={16} />
          <SkeletonItem width="100%" height={16} />
        </View>
      ))}
    </SkeletonContainer>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16, gap: 8 },
  card: { padding: 16, gap: 12, borderRadius: 8, borderWidth: StyleSheet.hairlineWidth },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, justifyContent: 'center', gap: 8 },
});
