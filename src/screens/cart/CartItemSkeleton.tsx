import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';

/** In the place of the lines while the cart is read for the first time. */
export const CartItemSkeleton = () => (
  <SkeletonContainer>
    <SkeletonItem gap={12}>
      {[1, 2, 3].map((row) => (
        <SkeletonItem key={row} flexDirection="row" gap={12}>
          <SkeletonItem width={80} height={80} borderRadius={8} />
          <SkeletonItem flex={1} height={80} borderRadius={8} />
        </SkeletonItem>
      ))}
    </SkeletonItem>
  </SkeletonContainer>
);
