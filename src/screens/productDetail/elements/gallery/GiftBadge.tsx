import { useMemo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useProductDetail } from '@/components/product/productDetail/useProductDetail';
import { Image } from '@/components/ui/Image';
import { useKelvoCustomizeProducts } from '@/services/integrations/kelvo/useKelvoCustomizeProducts';

/** Lies on the pictures while the chosen variant brings a gift. */
export function GiftBadge({ style }: { style: StyleProp<ViewStyle> }) {
  const { productDetail, selectedVariant } = useProductDetail();
  const productDetailList = useMemo(() => (productDetail ? [productDetail] : []), [productDetail]);
  const { customizeData, checkVariantIsHasGift } = useKelvoCustomizeProducts({ productDetailList });
  const isShown = checkVariantIsHasGift({
    productId: productDetail?.id,
    variantId: selectedVariant?.id,
  });
  if (!isShown || !customizeData?.icon) return null;
  return (
    <View style={style}>
      <Image source={customizeData.icon} style={styles.icon} />
    </View>
  );
}

const styles = StyleSheet.create({ icon: { width: 100, height: 100, borderRadius: 12 } });
