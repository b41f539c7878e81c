import { useTranslation } from '@/i18n/translator';
import { toast } from '@/stores/toast';
import { useProductDetailStoreApi } from '../productDetail/productDetailStore';
import { useProductDetail } from '../productDetail/useProductDetail';

/** Finds the variant that a purchase is about; without one the shopper hears what is missing. */
export function useSelectionCheck() {
  const { t } = useTranslation();
  const { getVariant } = useProductDetail();
  const store = useProductDetailStoreApi();

  return () => {
    const { productDetail, variants, selectedVariant, ...state } = store.getState();
    const { selectedOptions = [], simpleBundleOptions: bundle } = state;
    // `selectedVariant` follows a tap on an option a moment later: here the options themselves count.
    const variant =
      bundle?.length || !productDetail?.options ? selectedVariant : getVariant(selectedOptions);
    if (variant?.availableForSale) return variant;
    const isComplete = selectedOptions.length >= (variants[0]?.selectedOptions.length ?? 0);
    const incomplete = isComplete
      ? 'product:toast_variant_unavailable'
      : 'product:toast_select_variant';
    const message = t(variant ? 'product:toast_item_sold_out' : incomplete);
    toast.show({ message, variant: 'warning' });
    return undefined;
  };
}
