import { useWindowDimensions } from 'react-native';
import { findElement } from '@/components/core/engine/findElement';
import { Separator } from '@/components/ui/Separator';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import type { DesignScreen } from '@/stores/appDesign';
import type { DesignElement } from '@/stores/branding';
import { parseRatio } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';
import { ProductDetailElement as Type } from './elements/ProductDetailElement';

const CHIPS = [80, 50, 80, 50, 50];

const lineHeight = (text?: DesignElement) => (Number(text?.settings?.font_size) || 14) * 1.2;

/** The shape of a product's page while the product is on its way: title and price stand where they will. */
export function ProductDetailSkeleton({ screen }: { screen?: DesignScreen }) {
  const { width } = useWindowDimensions();
  const { theme } = useTheme();
  const { settings = {} } = screen ?? {};
  const { ratio = 0.75 } =
    findElement(screen, Type.ProductDetailImage)?.elements?.image?.settings ?? {};
  const { name, price } = findElement(screen, Type.ProductDetailInfo)?.elements ?? {};
  const info = screen?.blocks?.find(({ type }) => type === Type.ProductDetailInfo)?.settings;
  const paddingVertical = Number(info?.padding_vertical) || 0;
  const gap =
    Number(settings.divider_margin_vertical || settings.block_gap || theme.block_gap) || 0;
  // the texts lie over the picture's lower edge
  const height = width / parseRatio(ratio) - (Number(settings.border_radius_top) || 0);

  return (
    <SkeletonContainer borderRadius={4}>
      <SkeletonItem width={width} height={height} borderRadius={0} />
      <SkeletonItem paddingHorizontal={16}>
        <SkeletonItem gap={8} paddingVertical={paddingVertical}>
          <SkeletonItem width="60%" height={lineHeight(name)} />
          <SkeletonItem width="40%" height={lineHeight(price)} />
        </SkeletonItem>
        <Separator marginVertical={gap} />
        <SkeletonItem gap={12}>
          <SkeletonItem width={50} height={20} />
          <SkeletonItem flexDirection="row" gap={12}>
            {CHIPS.map((chip, index) => (
              <SkeletonItem key={index} width={chip} height={20} />
            ))}
          </SkeletonItem>
        </SkeletonItem>
        <Separator marginVertical={gap} />
        <SkeletonItem flexDirection="row" justifyContent="space-between">
          <SkeletonItem width={50} height={20} />
          <SkeletonItem width={120} height={40} />
        </SkeletonItem>
      </SkeletonItem>
    </SkeletonContainer>
  );
}
