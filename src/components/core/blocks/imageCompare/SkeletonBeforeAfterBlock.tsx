import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';

export const SkeletonBeforeAfterBlock = () => (
  <SkeletonContainer>
    <SkeletonItem width="100%" height={200} />
    <SkeletonItem width="100%" height={200} />
  </SkeletonContainer>
);
