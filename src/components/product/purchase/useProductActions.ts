import { useRef, useState } from 'react';
import { navigateNow } from '@/routing/navigate';
import { buyNowCheckout } from '@/services/cart/buyNowCheckout';
import { useCartActions } from '@/services/cart/useCartActions';
import { useAEBooking } from '@/services/integrations/booking/useAEBooking';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import type { ProductVariant } from '@/services/products/types';
import { eventManager } from '@/tracking/eventManager';
import { addShopifyPrefix, cleanShopifyPrefix } from '@/utils/shopifyId';
import { useProductDetailStore } from '../productDetail/productDetailStore';
import { useProductDetail } from '../productDetail/useProductDetail';
import { bundleAttributes } from './cartLine';
import { useSelectionCheck } from './useSelectionCheck';

const bareNumber = (id?: string) => Number(cleanShopifyPrefix(id)) || 0;

/** A second press, however quick, is dropped until the first one has done its work. */
function useOneAtATime() {
  const isBusy = useRef(false);
  const [loadingState, setLoading] = useState({ checkoutNowButton: false, addToCartButton: false });
  async function run(button: keyof typeof loadingState, work: () => Promise<void>) {
    if (isBusy.current) return;
    isBusy.current = true;
    setLoading((state) => ({ ...state, [button]: true }));
    try {
      await work();
    } finally {
      isBusy.current = false;
      setLoading((state) => ({ ...state, [button]: false }));
    }
  }
  return { loadingState, run };
}

/**
 * What can be done with the product on the page. Each button calls this for itself, and so has its own
 * spinner.
 */
export function useProductActions() {
  const {
    productDetail,
    variants,
    selectedVariant,
    selectedOptions = [],
    isSoldOut,
  } = useProductDetail();
  const [quantity] = useProductDetailStore((state) => state.quantity);
  const { isBundle, checkSelection } = useSelectionCheck();
  const { integrationByCategory } = useIntegrations();
  const { addToCart, getBuyNowCheckoutCart } = useCartActions();
  const booking = useAEBooking({ productId: productDetail?.id, variantId: selectedVariant?.id });
  const isVariantHasBooking = booking.variantHasBooking() ?? false;
  const { loadingState, run } = useOneAtATime();

  const lineOf = ({ id }: ProductVariant) => ({
    merchandiseId: addShopifyPrefix(id, { type: 'variant' }),
    quantity,
  });

  /** `onSuccess` hears of the variant once the cart holds more of it. */
  const handleAddToCart = async (onSuccess?: (variant: ProductVariant) => void) => {
    const variant = checkSelection();
    if (!variant) return;
    await run('addToCartButton', async () => {
      const line = lineOf(variant);
      const answer = await addToCart([
        isBundle ? { ...line, attributes: bundleAttributes(selectedOptions) } : line,
      ]);
      if (!answer?.isAdded) return; // the shopper was told why
      onSuccess?.(variant);
      eventManager.trackAddToCart({
        product_name: productDetail?.title ?? '',
        product_id: cleanShopifyPrefix(productDetail?.id),
        product_price: Number(variant.price?.amount) || 0,
        number: quantity,
        variant: selectedOptions,
      });
    });
  };

  /** Buys the variant alone, past the cart. An appointment gets its time first. */
  const handlePressBuyNow = async (onBuyNow?: () => void) => {
    const variant = checkSelection();
    if (!variant) return;
    const line = lineOf(variant);
    if (isVariantHasBooking) {
      const page = { handle: productDetail?.handle, variantId: line.merchandiseId };
      navigateNow('ProductDetailBookingModalScreen', page);
      return;
    }
    await run('checkoutNowButton', async () => {
      const cart = await getBuyNowCheckoutCart([line]);
      if (!cart?.checkoutUrl) return;
      navigateNow('CheckoutScreen', buyNowCheckout(cart));
      onBuyNow?.();
    });
  };

  const handleBackInStock = () =>
    navigateNow('BackInStockScreen', {
      product_title: productDetail?.title ?? '',
      product_id: bareNumber(productDetail?.id),
      variant_id: bareNumber(selectedVariant?.id),
      variant_title: selectedVariant?.title ?? '',
      variant_list: variants,
      type: 'email',
    });
  const handleMakeAnOffer = () =>
    navigateNow('MakeAnOfferScreen', { handled: productDetail?.handle });

  return {
    handleAddToCart,
    handlePressBuyNow,
    handleBackInStock,
    handleMakeAnOffer,
    loadingState,
    productDetail,
    selectedVariant,
    isSoldOut,
    isVariantHasBooking,
    isBookingLoading: booking.isLoading,
    appIntegrationBackInStock: integrationByCategory('back_in_stock')?.app_code,
    appIntegrationMakeAnOffer: integrationByCategory('pricing_optimization')?.app_code,
  };
}
