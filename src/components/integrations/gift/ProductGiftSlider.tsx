import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Shelf } from '@/components/core/blocks/shared/Shelf';
import { useBlockData } from '@/components/core/engine/blockData';
import { SkeletonItem, SkeletonPlaceholder } from '@/components/ui/Skeleton';
import { swipedBy } from '@/components/ui/SnapList/swipedBy';
import { push } from '@/routing/navigate';
import { useCartActions } from '@/services/cart/useCartActions';
import type {
  KelvoGift,
  KelvoGiftCustomize,
  KelvoGiftVariant,
} from '@/services/integrations/kelvo/kelvoQueryService';
import { recordsOf } from '@/utils/records';
import { addShopifyPrefix } from '@/utils/shopifyId';
import { GIFT_WIDTH, ProductGiftCard } from './ProductGiftCard';
import { ProductGiftSliderIndicator } from './ProductGiftSliderIndicator';

const GAP = 24;

interface ProductGiftSliderProps {
  /** None while the first answer is on its way. */
  gifts: KelvoGift[];
  customize?: KelvoGiftCustomize | null;
}

const keyOf = ({ belongs_to_offer, id, variants }: KelvoGift) =>
  `${belongs_to_offer}-${id}-${recordsOf<KelvoGiftVariant>(variants)
    .map((variant) => variant.id ?? variant.title)
    .join()}`;

const openGift = ({ id, handle }: KelvoGift) => {
  if (id && handle) push('ProductDetailScreen', { productId: handle, from: 'Product Gift' });
};

/** The gifts that the shopper may choose now. */
export function ProductGiftSlider({ gifts, customize }: ProductGiftSliderProps) {
  const { paddingHorizontalBlock } = useBlockData();
  const { addToCart } = useCartActions();
  const offset = useSharedValue(0);
  const add = async ({ id }: KelvoGiftVariant) => {
    const merchandiseId = addShopifyPrefix(id, { type: 'variant' });
    await addToCart([{ merchandiseId, quantity: 1 }]);
  };
  if (gifts.length === 0)
    return (
      <SkeletonPlaceholder style={styles.skeletons}>
        {[0, 1, 2].map((place) => (
          <SkeletonItem key={place} width={GIFT_WIDTH} height={290} borderRadius={12} />
        ))}
      </SkeletonPlaceholder>
    );
  return (
    <View style={styles.slider}>
      <Shelf
        data={gifts}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <ProductGiftCard
            gift={item}
            customize={customize}
            onPressGift={openGift}
            onPressAddToCart={add}
          />
        )}
        padding={paddingHorizontalBlock}
        gap={GAP}
        onScroll={({ nativeEvent }) => offset.set(swipedBy(nativeEvent))}
        scrollEventThrottle={16}
      />
      {customize?.general?.show_pagination && gifts.length > 2 ? (
        <ProductGiftSliderIndicator
          offset={offset}
          contentWidth={gifts.length * (GIFT_WIDTH + GAP) - GAP + 2 * paddingHorizontalBlock}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { gap: 24 },
  skeletons: { flexDirection: 'row', gap: GAP, overflow: 'hidden' },
});
