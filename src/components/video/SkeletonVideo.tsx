import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { SCREEN_WIDTH } from '@/config/constants';

/** In the place of a video that is on its way. */
export const SkeletonVideo = ({ width = SCREEN_WIDTH }: { width?: number }) => (
  <SkeletonContainer>
    <SkeletonItem width={width} aspectRatio={16 / 9} borderRadius={0} />
  </SkeletonContainer>
);
