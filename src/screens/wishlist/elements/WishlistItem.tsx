import NiceModal from '@ebay/nice-modal-react';
import { StyleSheet, View } from 'react-native';
import { cartShoppingIcon } from '@/components/assets/icons';
import ProductItem from '@/components/product/ProductItem';
import { openProduct } from '@/components/product/ProductItem/openProduct';
import { Button } from '@/components/ui/Button';
import { MODAL_IDS } from '@/config/modalIds';
import { useTranslation } from '@/i18n/translator';
import type { Product, ProductRating } from '@/services/products/types';

interface WishlistItemProps {
  product: Product;
  rating?: ProductRating;
  buttonGap?: number;
}

/** A saved product with the short way into the cart under it. */
export function WishlistItem({ product, rating, buttonGap }: WishlistItemProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      <ProductItem
        product={product}
        settings={FULL_WIDTH}
        containerStyle={styles.card}
        from="Wishlist"
        productCustomize={{ rating }}
        isShowAddToCart={false}
      />
      <Button
        fullWidth
        variant="secondary"
        icon={cartShoppingIcon}
        gap={buttonGap}
        title={t('wishlist:wishlist_quick_buy')}
        disabled={!product.availableForSale}
        onPress={() => {
          // what was saved before the last start may have another price by now: its page asks the shop
          if (product.media) void NiceModal.show(MODAL_IDS.QuickSelectProductSheet, { product });
          else openProduct(product, 'Wishlist');
        }}
      />
    </View>
  );
}

const FULL_WIDTH = { width: '100%' };

const styles = StyleSheet.create({
  column: { flexGrow: 1, gap: 8 },
  card: { flexGrow: 1 },
});
