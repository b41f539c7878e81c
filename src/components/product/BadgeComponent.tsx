import { useTranslation } from '@/i18n/translator';
import type { Product } from '@/services/products/types';
import type { DesignSettings } from '@/stores/branding';
import { BadgeLabel } from './BadgeLabel';

interface BadgeProps {
  product?: Product;
  discountPercentage?: number;
  badgeSettings?: DesignSettings;
  /** Of the picture or page that the badge stands on. */
  borderRadius?: number;
}

/** Tells that a product is sold out, else by how much its price was lowered. */
export function BadgeComponent({
  product,
  discountPercentage = 0,
  badgeSettings,
  borderRadius,
}: BadgeProps) {
  const { t } = useTranslation();
  const isSoldOut = !product?.availableForSale;
  if (!product || (!isSoldOut && discountPercentage === 0)) return null;
  return (
    <BadgeLabel isSoldOut={isSoldOut} settings={badgeSettings} borderRadius={borderRadius}>
      {isSoldOut ? t('product:badge_sold_out') : `-${discountPercentage}%`}
    </BadgeLabel>
  );
}
