import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';

/** Stands for a review that is on its way. */
export const ReviewsSkeleton = () => (
  <SkeletonContainer>
    <SkeletonItem gap={8} paddingVertical={12}>
      <SkeletonItem flexDirection="row" alignItems="center" gap={8}>
        <SkeletonItem width={40} height={40} borderRadius={20} />
        <SkeletonItem flex={1} gap={6}>
          <SkeletonItem width={90} height={16} />
          <SkeletonItem width={64} height={12} />
        </SkeletonItem>
        <SkeletonItem width={80} height={16} />
      </SkeletonItem>
      <SkeletonItem height={16} />
      <SkeletonItem width="60%" height={16} />
    </SkeletonItem>
  </SkeletonContainer>
);
