import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';

/** Stands for the whole block while its reviews are on their way. */
export const GoogleReviewSkeleton = () => (
  <SkeletonContainer>
    <SkeletonItem alignItems="center" gap={10} overflow="hidden">
      <SkeletonItem width={60} height={60} borderRadius={30} />
      <SkeletonItem width="80%" height={14} />
      <SkeletonItem width={100} height={20} marginBottom={8} />
      <SkeletonItem width={67} height={10} />
      <SkeletonItem width="100%" height={1} marginVertical={10} />
      <SkeletonItem width="100%" flexDirection="row" gap={12}>
        <SkeletonItem width={310} height={120} borderRadius={8} />
        <SkeletonItem width={80} height={120} borderRadius={8} />
      </SkeletonItem>
      <SkeletonItem width="100%" flexDirection="row" gap={8}>
        <SkeletonItem width={48} height={48} borderRadius={24} />
        <SkeletonItem gap={5} justifyContent="center">
          <SkeletonItem width={38} height={14} />
          <SkeletonItem width={72} height={14} />
        </SkeletonItem>
      </SkeletonItem>
    </SkeletonItem>
  </SkeletonContainer>
);
