import { useQuery } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import { metafieldRating } from '@/services/reviews/metafieldRating';
import { useTheme } from '@/theme/theme';
import { productPrices } from './productPrices';
import { productsQueryService } from './productsQueryService';
import type { Metafields, Product, ProductVariant } from './types';

/** What a small view of a product shows. A product that is given by its id is fetched. */
export function useProduct(given?: Product | string | null, variant?: ProductVariant) {
  const { theme } = useTheme();
  const hidesFree = Boolean(theme.settings?.hidden_variant_no_price);
  const id = typeof given === 'string' ? given : '';
  const { data, isLoading } = useQuery({
    ...productsQueryService.getProductDetail(id),
    enabled: id !== '',
  });
  const product = (typeof given === 'string' ? data?.data.data.product : given) ?? undefined;
  const prices = useMemo(
    () => productPrices(product, { variant, hidesFree }),
    [product, variant, hidesFree],
  );

  const app = useIntegrations().integrationByCategory('product_reviews')?.app_code;
  const reviewAverageMetaFields = useCallback(
    (metafields?: Metafields) => metafieldRating(app, metafields),
    [app],
  );
  return { product, ...prices, isLoadingProduct: isLoading, reviewAverageMetaFields };
}
