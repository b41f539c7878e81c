import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { Product } from '@/services/products/types';
import type { DesignSettings } from '@/stores/branding';
import { colors } from '@/theme/palette';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';
import { productItemStyles } from './productItemStyles';

interface BadgeProps {
  product?: Product;
  discountPercentage?: number;
  badgeSettings?: DesignSettings;
  /** Of the picture or page that the badge stands on; the badge takes half of it. */
  borderRadius?: number;
}

/** Tells that a product is sold out, else by how much its price was lowered. */
export function BadgeComponent({
  product,
  discountPercentage = 0,
  badgeSettings = {},
  borderRadius = 0,
}: BadgeProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const isSoldOut = !product?.availableForSale;
  if (!product || (!isSoldOut && discountPercentage === 0)) return null;

  const color = isSoldOut
    ? theme.sold_out_text_color || colors.white
    : badgeSettings.color || theme.label_text_color;
  const backgroundColor = isSoldOut
    ? theme.sold_out_background_color || colors.gray700
    : badgeSettings.background_color || theme.label_background_color;
  return (
    <Typography
      numberOfLines={1}
      fontWeight={500}
      color={color}
      style={[
        productItemStyles.badge,
        parseStyleSetting(badgeSettings),
        { color, backgroundColor, borderRadius: borderRadius / 2, overflow: 'hidden' },
      ]}
    >
      {isSoldOut ? t('product:badge_sold_out') : `-${discountPercentage}%`}
    </Typography>
  );
}
