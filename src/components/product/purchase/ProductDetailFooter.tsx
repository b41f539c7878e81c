import { Pressable, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ProductVariant } from '@/services/products/types';
import type { ScreenSettings } from '@/stores/appDesign';
import type { DesignElement } from '@/stores/branding';
import { shadowStyles } from '@/theme/shadowStyles';
import { useTheme } from '@/theme/theme';
import { useProductDetailStore } from '../productDetail/productDetailStore';
import { ButtonAddToCart } from './ButtonAddToCart';
import { ButtonBuyNow } from './ButtonBuyNow';
import { ButtonMakeOffer } from './ButtonMakeOffer';
import { Purchasable } from './Purchasable';
import { QuantityComponent } from './QuantityComponent';

interface ProductDetailFooterProps extends DesignElement {
  screenSettings?: ScreenSettings;
  style?: StyleProp<ViewStyle>;
  /** Hears of the variant that was added; of nothing when the checkout has opened. */
  onSuccess?: (variant?: ProductVariant) => void;
}

/** The bar with which the product on the page is bought. There is none before there is a product. */
export function ProductDetailFooter({
  settings,
  elements = {},
  screenSettings = {},
  style,
  onSuccess,
}: ProductDetailFooterProps) {
  const { theme } = useTheme();
  const insets = useSafeAreaInsets();
  const [hasProduct] = useProductDetailStore((state) => Boolean(state.productDetail));
  if (!hasProduct) return null;

  const isRow = settings?.display_type === 'row';
  const quantity = elements.quantity_selector;
  const hasQuantity = Boolean(quantity?.settings?.visibility);
  const buyNow = elements.buy_now?.settings;
  const margin = Number(screenSettings.body_margin_bottom) || 0;

  return (
    <Pressable accessible={false} focusable={false} onPress={Keyboard.dismiss}>
      <View
        style={[
          shadowStyles.boxShadow,
          styles.bar,
          {
            backgroundColor: theme.block_background_color,
            paddingBottom: margin || insets.bottom || 16,
            marginBottom: margin,
            marginHorizontal: Number(screenSettings.body_margin_horizontal) || 0,
            borderBottomStartRadius: Number(screenSettings.border_radius_bottom) || 0,
            borderBottomEndRadius: Number(screenSettings.border_radius_bottom) || 0,
          },
          style,
        ]}
      >
        <Purchasable>
          <View style={[styles.buttons, isRow && styles.row]}>
            <View
              style={[
                styles.add,
                { gap: Number(settings?.gap) || 0 },
                isRow && (hasQuantity ? styles.widest : styles.wide),
              ]}
            >
              {hasQuantity ? <QuantityComponent {...quantity} /> : null}
              <View style={styles.share}>
                <ButtonAddToCart {...elements} onSuccess={onSuccess} />
              </View>
            </View>
            {buyNow?.visibility ? (
              <View style={isRow && styles.part}>
                <ButtonBuyNow buyNowSettings={buyNow} onBuyNow={() => onSuccess?.()} />
              </View>
            ) : null}
          </View>
          <ButtonMakeOffer />
        </Purchasable>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8, paddingHorizontal: 16, paddingTop: 8 },
  buttons: { gap: 8 },
  // on a narrow screen what finds no room beside the others goes below them
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  part: { flexGrow: 1, flexBasis: 130 },
  wide: { flexGrow: 1, flexBasis: 180 }, // "In den Warenkorb" with its icon
  widest: { flexGrow: 1, flexBasis: 330 },
  add: { flexDirection: 'row', alignItems: 'stretch' },
  share: { flex: 1 },
});
