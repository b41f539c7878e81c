import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { parseBorderRadius } from '@/theme/parseStyleSetting';

const THREE = [0, 1, 2];

/** Nine squares, as large as the tiles that follow. */
export const SkeletonInstagram = () => (
  <SkeletonContainer>
    <SkeletonItem gap={1} borderRadius={parseBorderRadius()} overflow="hidden">
      {THREE.map((row) => (
        <SkeletonItem key={row} flexDirection="row" gap={1}>
          {THREE.map((column) => (
            <SkeletonItem key={column} flex={1} aspectRatio={1} borderRadius={0} />
          ))}
        </SkeletonItem>
      ))}
    </SkeletonItem>
  </SkeletonContainer>
);
