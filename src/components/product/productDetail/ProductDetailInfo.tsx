import { StyleSheet } from 'react-native';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { TextElement } from '@/components/core/engine/TextElement';
import { HStack } from '@/components/ui/HStack';
import { useCurrency } from '@/i18n/money';
import { useProduct } from '@/services/products/useProduct';
import { useCampaigns } from '@/services/campaigns/useCampaigns';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { titleRemovedLindraText } from '@/utils/titleRemovedLindraText';
import { Arranged } from '../Arranged';
import { BadgeCampaign } from '../BadgeCampaign';
import { BadgeComponent } from '../BadgeComponent';
import { PriceBefore, PriceNow } from '../PriceTexts';
import { isPositionPrice } from '../productItemStyles';
import { ProductSticker } from '../ProductSticker';
import { useProductDetailStore } from './productDetailStore';

/** Title, prices and badges of the product on the page: those of the chosen variant, if there is one. */
export default function ProductDetailInfo({ settings, elements = {} }: ElementProps) {
  const { theme } = useTheme();
  const { formatCurrency } = useCurrency();
  const { parentBlockSettings } = useBlockData();
  const { badgeCampaign } = useCampaigns();
  const [product] = useProductDetailStore((state) => state.productDetail);
  const [variant] = useProductDetailStore((state) => state.selectedVariant);
  const { minPrice, minComparePrice, discountPercentage } = useProduct(product, variant);
  if (!product) return null;

  const name = elements.name?.settings;
  const price = elements.price?.settings;
  const salePrice = elements.sale_price?.settings;
  const badge = elements.badge?.settings;
  const borderRadius = Number(theme.border_radius) || 0;

  return (
    <Arranged
      position={price?.position}
      align={settings?.align}
      style={[
        parseStyleSetting(settings),
        {
          borderRadius: 0,
          paddingHorizontal: Number(parentBlockSettings.padding_horizontal) || 0,
          paddingVertical: Number(parentBlockSettings.padding_vertical) || 0,
        },
      ]}
    >
      <TextElement
        settings={name}
        value={titleRemovedLindraText(product.title)}
        useI18n={false}
        accessibilityRole="header"
      />
      <Arranged position={badge?.position} style={styles.prices}>
        <Arranged position={salePrice?.position} align={name?.text_align} style={styles.prices}>
          <PriceNow
            settings={price}
            price={formatCurrency(minPrice)}
            isLowered={discountPercentage > 0}
          />
          {discountPercentage > 0 ? (
            <PriceBefore settings={salePrice} price={formatCurrency(minComparePrice)} />
          ) : null}
        </Arranged>
        <HStack gap={8} style={styles.badges}>
          {isPositionPrice(badge?.position) ? (
            <>
              <BadgeCampaign {...{ badgeCampaign, product, borderRadius }} />
              <BadgeComponent
                badgeSettings={badge}
                {...{ product, discountPercentage, borderRadius }}
              />
            </>
          ) : null}
          <ProductSticker productId={cleanShopifyPrefix(product.id)} />
        </HStack>
      </Arranged>
    </Arranged>
  );
}

const styles = StyleSheet.create({
  prices: { rowGap: 8, columnGap: 8 },
  badges: { flexWrap: 'wrap' },
});
