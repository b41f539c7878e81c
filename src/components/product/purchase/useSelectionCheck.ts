import { useTranslation } from '@/i18n/translator';
import { toast } from '@/stores/toast';
import { useProductDetailStore } from '../productDetail/productDetailStore';
import { useProductDetail } from '../productDetail/useProductDetail';

/** Which variant a press on a purchase button is about. */
export function useSelectionCheck() {
  const { t } = useTranslation();
  const { productDetail, variants, selectedVariant, getVariant, ...state } = useProductDetail();
  const { selectedOptions = [] } = state;
  const [isBundle] = useProductDetailStore((page) => Boolean(page.simpleBundleOptions?.length));

  /** The variant to buy; without one the shopper hears what is missing. */
  function checkSelection() {
    // `selectedVariant` follows a tap on an option a moment later: here the options themselves count.
    const variant =
      isBundle || !productDetail?.options ? selectedVariant : getVariant(selectedOptions);
    if (variant?.availableForSale) return variant;
    const isComplete = selectedOptions.length >= (variants[0]?.selectedOptions.length ?? 0);
    const incomplete = isComplete
      ? 'product:toast_variant_unavailable'
      : 'product:toast_select_variant';
    const message = t(variant ? 'product:toast_item_sold_out' : incomplete);
    toast.show({ message, variant: 'warning' });
    return undefined;
  }
  return { isBundle, checkSelection };
}
