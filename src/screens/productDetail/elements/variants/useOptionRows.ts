import { useMemo } from 'react';
import { useProductDetailStore } from '@/components/product/productDetail/productDetailStore';
import { useProductDetail } from '@/components/product/productDetail/useProductDetail';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import { useTheme } from '@/theme/theme';
import { optionRows, type SelectorOption } from './optionRows';

/** The choices that the page offers: those of a bundle app, once it has told them, else the product's own. */
export function useOptionRows(): SelectorOption[] {
  const { theme } = useTheme();
  const { productDetail, variants, selectedOptions, hiddenOutOfStockVariants } = useProductDetail();
  const [bundle] = useProductDetailStore((state) => state.simpleBundleOptions);
  const hasRestockAlerts = Boolean(
    useIntegrations().integrationByCategory('back_in_stock')?.status,
  );
  const hidesFree = Boolean(theme.settings?.hidden_variant_no_price);

  return useMemo(() => {
    if (bundle?.length)
      return bundle.map(({ id, optionName, optionValues }) => ({
        id,
        name: optionName,
        values: optionValues.map((value) => ({ value, showType: 'active' as const })),
      }));
    return optionRows(
      productDetail,
      { variants, selectedOptions },
      { hidesFree, hidesSoldOut: hiddenOutOfStockVariants, hasRestockAlerts },
    );
  }, [
    bundle,
    productDetail,
    variants,
    selectedOptions,
    hidesFree,
    hiddenOutOfStockVariants,
    hasRestockAlerts,
  ]);
}
