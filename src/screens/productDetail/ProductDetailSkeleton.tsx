import { useWindowDimensions } from 'react-native';
import { Separator } from '@/components/ui/Separator';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { parseRatio } from '@/theme/parseStyleSetting';

const CHIPS = [80, 50, 80, 50, 50];

/** The shape of a product's page while the product is on its way. */
export function ProductDetailSkeleton({ image_ratio = 0.75 }: { image_ratio?: number | string }) {
  const { width } = useWindowDimensions();
  return (
    <SkeletonContainer borderRadius={4}>
      <SkeletonItem gap={16}>
        <SkeletonItem width={width} aspectRatio={parseRatio(image_ratio)} />
        <SkeletonItem paddingHorizontal={16} gap={16}>
          <SkeletonItem gap={8}>
            <SkeletonItem width="100%" height={20} />
            <SkeletonItem width="40%" height={20} />
          </SkeletonItem>
          <Separator />
          <SkeletonItem gap={12}>
            <SkeletonItem width={50} height={20} />
            <SkeletonItem flexDirection="row" gap={12}>
              {CHIPS.map((chip, index) => (
                <SkeletonItem key={index} width={chip} height={20} />
              ))}
            </SkeletonItem>
          </SkeletonItem>
          <Separator />
          <SkeletonItem flexDirection="row" justifyContent="space-between">
            <SkeletonItem width={50} height={20} />
            <SkeletonItem width={120} height={40} />
          </SkeletonItem>
          <Separator />
          <SkeletonItem width={100} height={30} />
        </SkeletonItem>
      </SkeletonItem>
    </SkeletonContainer>
  );
}
