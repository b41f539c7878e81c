import { useCallback } from 'react';
import { findElement } from '@/components/core/engine/findElement';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import { hasPrice } from '@/services/products/productPrices';
import type { Product } from '@/services/products/types';
import { useAppDesignStore } from '@/stores/appDesign';
import { isPluginOn, useShopInfoStore } from '@/stores/shopInfo';
import { useTheme } from '@/theme/theme';
import { openingVariant, type WantedVariant } from './openingVariant';
import type { ProductDetailState } from './productDetailStore';

/**
 * What a product puts into the store of its page: the variants that the shop lets shoppers see, the one
 * that is already chosen, and the pages of the gallery.
 */
export function useProductDetailSeed() {
  const { theme } = useTheme();
  const hidesFree = Boolean(theme.settings?.hidden_variant_no_price);
  const hidesSoldOut = useShopInfoStore(({ shopInfo }) =>
    isPluginOn(shopInfo, 'out_of_stock_variant_hiding'),
  );
  // Who can be told when a variant is back has to find it first.
  const hasRestockAlerts = Boolean(
    useIntegrations().integrationByCategory('back_in_stock')?.status,
  );
  const wantsFirst = useAppDesignStore(({ product_detail }) => {
    const screen = product_detail.find((each) => each.default);
    return Boolean(findElement(screen, 'product_variant_selector')?.settings?.select_first_variant);
  });

  return useCallback(
    (product: Product, wanted?: WantedVariant) => {
      const variants = product.variants.nodes.filter(
        (variant) =>
          (!hidesSoldOut || hasRestockAlerts || variant.availableForSale) &&
          (!hidesFree || hasPrice(variant)),
      );
      const chosen = openingVariant(variants, { ...wanted, wantsFirst });
      return {
        productDetail: product,
        variants,
        selectedVariant: chosen,
        selectedOptions: chosen?.selectedOptions,
        // no player shows 3D models
        media: product.media?.nodes.filter((page) => page.mediaContentType !== 'MODEL_3D') ?? [],
      } satisfies Partial<ProductDetailState>;
    },
    [hidesFree, hidesSoldOut, hasRestockAlerts, wantsFirst],
  );
}
