import { StyleSheet, View } from 'react-native';
import { TextElement } from '@/components/core/engine/TextElement';
import { useCurrency } from '@/i18n/money';
import type { Product, ProductVariant } from '@/services/products/types';
import { useProduct } from '@/services/products/useProduct';
import { colors } from '@/theme/palette';
import { parseBorderRadius } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';
import { productItemStyles } from './productItemStyles';

interface ProductPriceProps {
  product?: Product;
  /** In place of the cheapest variant. */
  variant?: ProductVariant;
}

/** A product's price in one line: what it costs, what it cost before, and the percent between them. */
export function ProductPrice({ product, variant }: ProductPriceProps) {
  const { theme } = useTheme();
  const { formatCurrency } = useCurrency(product?.priceRange?.minVariantPrice.currencyCode);
  const { minPrice, minComparePrice, discountPercentage } = useProduct(product, variant);
  const { price, sale_price, badge, image } = theme.elements?.product_item?.elements ?? {};
  const look = product?.availableForSale
    ? {
        backgroundColor: badge?.settings?.background_color || theme.label_background_color,
        color: badge?.settings?.color || theme.label_text_color,
      }
    : {
        backgroundColor: theme.sold_out_background_color || colors.gray700,
        color: theme.sold_out_text_color || colors.white,
      };
  return (
    <View style={styles.row}>
      <TextElement settings={price?.settings} value={formatCurrency(minPrice)} useI18n={false} />
      {discountPercentage > 0 ? (
        <View style={styles.row}>
          <TextElement
            settings={sale_price?.settings}
            value={formatCurrency(minComparePrice)}
            useI18n={false}
            style={productItemStyles.productComparePrice}
          />
          <View
            style={[
              styles.badge,
              {
                backgroundColor: look.backgroundColor,
                borderRadius: parseBorderRadius(image?.settings?.border_radius) / 2,
              },
            ]}
          >
            <TextElement
              settings={badge?.settings}
              value={`${discountPercentage}%`}
              useI18n={false}
              fontWeight={500}
              style={{ color: look.color, fontSize: 12, backgroundColor: 'transparent' }}
            />
          </View>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  badge: { paddingHorizontal: 4, paddingVertical: 2, overflow: 'hidden' },
});
