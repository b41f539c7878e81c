import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonPlaceholder } from '@/components/ui/Skeleton';
import { SCREEN_WIDTH } from '@/config/constants';
import { parseBorderRadius, parseRatio } from '@/theme/parseStyleSetting';
import { useBranding } from '@/theme/theme';

/** Two cards, the margins and the space between them fill a row. */
const CARD = (SCREEN_WIDTH - 24 - 12) / 2;

/** Stands in for the business page until it has loaded. */
export function BusinessSkeleton() {
  const { settings, elements } = useBranding().branding.elements?.product_item ?? {};
  const borderRadius = parseBorderRadius(settings?.border_radius, CARD);
  const ratio = parseRatio(elements?.image?.settings?.ratio);
  const card = <SkeletonItem width={CARD} aspectRatio={ratio} borderRadius={borderRadius} />;
  return (
    <SkeletonPlaceholder style={[StyleSheet.absoluteFill, styles.page]}>
      <SkeletonItem height={40} marginVertical={3} />
      <SkeletonItem height={250} />
      <SkeletonItem height={225} marginTop={20} />
      <SkeletonItem width="20%" height={20} marginTop={20} alignSelf="center" />
      <SkeletonItem
        flexDirection="row"
        justifyContent="space-between"
        marginTop={20}
        paddingHorizontal={12}
      >
        {card}
        {card}
      </SkeletonItem>
    </SkeletonPlaceholder>
  );
}

const styles = StyleSheet.create({ page: { overflow: 'hidden' } });
