import {
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import type { DesignElement } from '@/stores/branding';
import { parseBorderRadius, parseStyleSetting } from '@/theme/parseStyleSetting';
import { cardStyle, cardStyles } from './cardStyle';
import { textHeight } from './textSizes';
import { useCardDesign } from './useCardDesign';

interface ProductItemSkeletonProps extends DesignElement {
  width?: DimensionValue;
  layout?: 'row' | 'column';
  /** Of the shapes. */
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  isShowAddToCart?: boolean;
}

/** Stands in for a card that is still loading, in its design and its size. */
export function ProductItemSkeleton({
  width,
  layout,
  backgroundColor,
  containerStyle,
  isShowAddToCart = true,
  ...own
}: ProductItemSkeletonProps) {
  const design = useCardDesign(own);
  const hasReviews = Boolean(useIntegrations().integrationByCategory('product_reviews'));
  const { image } = design.parts;
  const imageRadius = parseBorderRadius(image?.border_radius);
  const height = textHeight(design, {
    showCollectionName: Boolean(own.settings?.show_collection_name),
    hasReviews,
  });
  const isRow = layout === 'row';
  const hasButton = design.settings.is_enable_add_to_cart && isShowAddToCart;
  return (
    <SkeletonContainer speed={0} {...(backgroundColor && { backgroundColor })}>
      <View
        style={[
          cardStyle(design),
          width !== undefined && { width },
          isRow && cardStyles.row,
          containerStyle,
        ]}
      >
        <View style={isRow && cardStyles.half}>
          <SkeletonItem {...parseStyleSetting(image)} width="100%" borderRadius={imageRadius} />
        </View>
        <View style={[cardStyles.body, isRow && cardStyles.half]}>
          <View style={[styles.texts, { height }]}>
            {(['80%', '60%', '35%'] as const).map((length) => (
              <SkeletonItem
                key={length}
                width={length}
                height={12}
                flexShrink={1}
                borderRadius={imageRadius / 2}
              />
            ))}
          </View>
          {hasButton ? (
            <SkeletonItem width="100%" height={40} borderRadius={imageRadius / 2} />
          ) : null}
        </View>
      </View>
    </SkeletonContainer>
  );
}

const styles = StyleSheet.create({
  texts: { justifyContent: 'space-evenly' },
});
