import { StyleSheet } from 'react-native';
import { Card } from '@/components/ui/Card';
import { SkeletonItem, SkeletonPlaceholder } from '@/components/ui/Skeleton';

/** A title and a chart that are on their way. */
export const SkeletonChart = ({ height = 220 }: { height?: number }) => (
  <SkeletonPlaceholder style={styles.lines}>
    <SkeletonItem height={18} borderRadius={3} />
    <SkeletonItem height={height} borderRadius={3} />
  </SkeletonPlaceholder>
);

export const SkeletonStatisticReport = () => (
  <Card>
    <SkeletonPlaceholder style={styles.lines}>
      <SkeletonItem width="40%" height={14} borderRadius={3} />
      <SkeletonItem width="30%" height={20} borderRadius={3} />
    </SkeletonPlaceholder>
  </Card>
);

/** Stands for a whole block of figures. */
export const SkeletonAnalytics = () => (
  <Card>
    <SkeletonChart height={160} />
  </Card>
);

const styles = StyleSheet.create({ lines: { gap: 12 } });
