import { useCallback, useMemo } from 'react';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import { metafieldRating } from '@/services/reviews/metafieldRating';
import { useTheme } from '@/theme/theme';
import { productPrices } from './productPrices';
import type { Metafields, Product, ProductVariant } from './types';

/**
 * What a small view of a product shows of it: the prices of the chosen variant, else the lowest, and the
 * stars that the shop's review app left in its record.
 */
export function useProduct(product?: Product | null, variant?: ProductVariant) {
  const { theme } = useTheme();
  const hidesFree = Boolean(theme.settings?.hidden_variant_no_price);
  const prices = useMemo(
    () => productPrices(product, { variant, hidesFree }),
    [product, variant, hidesFree],
  );
  const reviewApp = useIntegrations().integrationByCategory('product_reviews')?.app_code;
  const reviewAverageMetaFields = useCallback(
    (metafields?: Metafields) => metafieldRating(reviewApp, metafields),
    [reviewApp],
  );
  return { ...prices, hasReviews: Boolean(reviewApp), reviewAverageMetaFields };
}
