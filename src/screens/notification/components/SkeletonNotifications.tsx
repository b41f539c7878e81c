import { StyleSheet, View } from 'react-native';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';

/** What a list of messages looks like before it is there. */
export const SkeletonNotifications = () => (
  <SkeletonContainer style={styles.list}>
    {[0, 1, 2, 3, 4].map((row) => (
      <View key={row} style={styles.row}>
        <SkeletonItem width="50%" height={20} />
        <SkeletonItem width="95%" height={20} />
        <SkeletonItem width="100%" height={20} />
        <View style={styles.end}>
          <SkeletonItem width="50%" height={20} />
        </View>
      </View>
    ))}
  </SkeletonContainer>
);

const styles = StyleSheet.create({
  list: { padding: 16, gap: 32 },
  row: { gap: 8 },
  end: { width: '100%', alignItems: 'flex-end' },
});
