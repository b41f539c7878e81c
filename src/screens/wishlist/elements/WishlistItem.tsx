import { StyleSheet, View } from 'react-native';
import { cartShoppingIcon } from '@/components/assets/icons';
import ProductItem from '@/components/product/ProductItem';
import { openQuickSelect } from '@/components/product/quickSelect/openQuickSelect';
import { Button } from '@/components/ui/Button';
import { useTranslation } from '@/i18n/translator';
import type { Product, ProductRating } from '@/services/products/types';
import { usePress } from '@/utils/usePress';

interface WishlistItemProps {
  product: Product;
  rating?: ProductRating;
  buttonGap?: number;
}

/** A saved product with the short way into the cart under it. */
export function WishlistItem({ product, rating, buttonGap }: WishlistItemProps) {
  const { t } = useTranslation();
  const [choose, isOpening] = usePress(() => openQuickSelect({ product, from: 'Wishlist' }));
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
        isLoading={isOpening}
        onPress={choose}
      />
    </View>
  );
}

const FULL_WIDTH = { width: '100%' };

const styles = StyleSheet.create({
  column: { flexGrow: 1, gap: 8 },
  card: { flexGrow: 1 },
});
