import { HStack } from '@/components/ui/HStack';
import { Ratings } from '@/components/ui/Ratings';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { Typography } from '@/components/ui/Typography';
import { nFormatter } from '@/utils/nFormatter';

interface RatingLineProps {
  averageRating?: number;
  totalRating?: number;
  isLoading: boolean;
  gap: number;
}

/** "4.3", the stars, and how many people gave them; nothing before the first. */
export function RatingLine({ averageRating, totalRating, isLoading, gap }: RatingLineProps) {
  if (isLoading) return <RatingsSkeleton />;
  if (!averageRating) return null;
  return (
    <HStack gap={gap}>
      <Typography aria-hidden fontSize={20} fontWeight={600}>
        {averageRating.toFixed(1)}
      </Typography>
      <Ratings rating={averageRating} width={100} />
      <Typography colorVariant="secondary">({nFormatter(totalRating)})</Typography>
    </HStack>
  );
}

const RatingsSkeleton = () => (
  <SkeletonContainer borderRadius={4}>
    <SkeletonItem width={200} height={24} />
  </SkeletonContainer>
);
