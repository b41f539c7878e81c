import { Card } from '@/components/ui/Card';
import { Separator } from '@/components/ui/Separator';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { colors } from '@/theme/palette';

/** In the place of a campaign that is still loading. */
export const AdminNotificationItemSkeleton = () => (
  <Card style={{ padding: 12 }}>
    <SkeletonContainer borderRadius={4} style={{ gap: 12 }}>
      <SkeletonItem width="60%" height={20} />
      <SkeletonItem width="100%" height={42} />
      <SkeletonItem width="40%" height={20} />
      <Separator backgroundColor={colors.gray300} />
      <SkeletonItem width="100%" height={20} />
    </SkeletonContainer>
  </Card>
);
