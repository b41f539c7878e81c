import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/ui/Image';
import type { Product } from '@/services/products/types';
import { useCampaigns } from '@/services/campaigns/useCampaigns';
import type { DesignSettings } from '@/stores/branding';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { BadgeCampaign, type CampaignBadge } from '../BadgeCampaign';
import { BadgeComponent } from '../BadgeComponent';
import { positionInImage, productItemStyles } from '../productItemStyles';
import { ProductSticker } from '../ProductSticker';
import { WishlistButton } from '../WishlistButton';
import { QuickAddToCartButton } from './QuickAddToCartButton';

interface InsideImageProps {
  product: Product;
  elementsSettings: Record<string, DesignSettings | undefined>;
  /** Of the picture. */
  borderRadius: number;
  discountPercentage?: number;
  /** The picture that marks products with a gift. */
  kelvoIcon?: string;
  /** Absent for a product that can't be added from its card. */
  onPressQuickBuy?: () => void;
  isLoadingAddToCart?: boolean;
}

/** What stands in the corners of a card's picture, each piece where the design puts it. */
export function InsideImageProductItem({
  product,
  elementsSettings: { badge, sticker, wishlist, add_to_cart },
  borderRadius,
  discountPercentage,
  kelvoIcon,
  onPressQuickBuy,
  isLoadingAddToCart,
}: InsideImageProps) {
  const badgeCampaign: CampaignBadge | undefined = useCampaigns().badgeCampaign;

  const pieces: [position: unknown, piece: ReactNode][] = [
    [
      badgeCampaign?.is_enabled && badgeCampaign.position,
      <BadgeCampaign key="badge_campaign" {...{ badgeCampaign, product, borderRadius }} />,
    ],
    [
      badge?.position,
      <BadgeComponent
        key="badge"
        badgeSettings={badge}
        {...{ product, discountPercentage, borderRadius }}
      />,
    ],
    [
      sticker?.position,
      kelvoIcon ? (
        <Image key="gift" source={kelvoIcon} style={styles.gift} />
      ) : (
        <ProductSticker
          key="sticker"
          productId={cleanShopifyPrefix(product.id)}
          settings={sticker}
        />
      ),
    ],
    [wishlist?.position, <WishlistButton key="wishlist" product={product} />],
    [
      add_to_cart?.visibility && onPressQuickBuy && add_to_cart.position,
      <QuickAddToCartButton
        key="add_to_cart"
        title={product.title}
        settings={add_to_cart}
        onPress={() => onPressQuickBuy?.()}
        isLoading={isLoadingAddToCart}
      />,
    ],
  ];
  const buttons = [wishlist?.position, add_to_cart?.visibility && add_to_cart.position];
  return positionInImage.map((corner) => {
    const held = pieces.filter(([position]) => position === corner);
    const isBesideButton = buttons.includes(ACROSS[corner]);
    return held.length > 0 ? (
      <View
        key={corner}
        style={[productItemStyles[corner], styles.corner, isBesideButton && BESIDE_BUTTON[corner]]}
      >
        {held.map(([, piece]) => piece)}
      </View>
    ) : null;
  });
}

const ACROSS = {
  'top-left': 'top-right',
  'top-right': 'top-left',
  'bottom-left': 'bottom-right',
  'bottom-right': 'bottom-left',
} as const;

/** A long badge ends before the button in the corner across. */
const ROOM = 8 + 32 + 4;
const BESIDE_BUTTON = {
  'top-left': { end: ROOM },
  'top-right': { start: ROOM },
  'bottom-left': { end: ROOM },
  'bottom-right': { start: ROOM },
} as const;

const styles = StyleSheet.create({
  corner: { pointerEvents: 'box-none' },
  gift: { width: 50, height: 50 },
});
