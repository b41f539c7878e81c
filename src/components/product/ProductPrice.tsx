import { StyleSheet, View } from 'react-native';
import { useCurrency } from '@/i18n/money';
import type { Product, ProductVariant } from '@/services/products/types';
import { useProduct } from '@/services/products/useProduct';
import { parseBorderRadius } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';
import { BadgeLabel } from './BadgeLabel';
import { PriceBefore, PriceNow } from './PriceTexts';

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
  const isLowered = discountPercentage > 0;
  return (
    <View style={styles.row}>
      <PriceNow settings={price?.settings} price={formatCurrency(minPrice)} isLowered={isLowered} />
      {isLowered ? (
        <View style={styles.row}>
          <PriceBefore settings={sale_price?.settings} price={formatCurrency(minComparePrice)} />
          <BadgeLabel
            isSoldOut={!product?.availableForSale}
            settings={badge?.settings}
            borderRadius={parseBorderRadius(image?.settings?.border_radius)}
          >
            {`${discountPercentage}%`}
          </BadgeLabel>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});
