import { markPlace } from '@/routing/markPlace';
import { navigateNow } from '@/routing/navigate';
import { useCartActions } from '@/services/cart/useCartActions';
import { buyNow } from '@/services/delivery/buyNow';
import { findAppointment, useAEBooking } from '@/services/integrations/booking/useAEBooking';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import type { ProductVariant } from '@/services/products/types';
import { lacksVariants } from '@/services/products/useWholeProduct';
import { eventManager } from '@/tracking/eventManager';
import { addShopifyPrefix, bareNumber, cleanShopifyPrefix } from '@/utils/shopifyId';
import { useIsOpen } from '@/utils/useIsOpen';
import { usePress } from '@/utils/usePress';
import { useProductDetailStoreApi } from '../productDetail/productDetailStore';
import { isVariantOf, useProductDetail } from '../productDetail/useProductDetail';
import { cartLineOf } from './cartLine';
import { openSubscription } from './openSubscription';
import { tellLeftTooEarly } from './tellLeftTooEarly';
import { useBundleChoices } from './useBundleChoices';
import { useSelectionCheck } from './useSelectionCheck';

interface Follow {
  /** Hears of the variant once the cart holds more of it. */
  onAdded?: (variant: ProductVariant) => void;
  /** Runs when the checkout has opened. */
  onBuyNow?: () => void;
}

/**
 * What can be done with the product on the page. Each button calls this for itself, and so has its own
 * spinner.
 */
export function useProductActions({ onAdded, onBuyNow }: Follow = {}) {
  const { productDetail, variants, selectedVariant, selectedOptions, isSoldOut } =
    useProductDetail();
  const store = useProductDetailStoreApi();
  const checkSelection = useSelectionCheck();
  const knowsBundle = useBundleChoices();
  const isOpen = useIsOpen();
  /** As `markPlace`; the buttons may stand in a sheet, which has no route of its own. */
  const mark = () => {
    const isStillHere = markPlace();
    return () => isOpen.current && isStillHere();
  };
  const { integrationByCategory } = useIntegrations();
  const { addToCart } = useCartActions();
  const productId = productDetail?.id;
  const booking = useAEBooking({ productId, variantId: selectedVariant?.id });
  const isVariantHasBooking = booking.variantHasBooking() ?? false;

  /** Of a large product the chosen variant may come with the others. */
  const isVariantOnItsWay =
    lacksVariants(productDetail) &&
    selectedOptions?.length === productDetail?.options?.length &&
    !variants.some(isVariantOf(selectedOptions ?? []));

  const openTimes = ({ id }: ProductVariant) =>
    navigateNow('ProductDetailBookingModalScreen', {
      handle: productDetail?.handle,
      variantId: addShopifyPrefix(id, { type: 'variant' }),
    });

  /**
   * The cart's line of what is to be bought, once the shop's apps have told what belongs to it. Nothing when
   * the shopper has yet to choose, which they are told, or when an appointment's time or a subscription's plan comes
   * first.
   */
  const findLine = async (isStillHere: () => boolean, onLeft?: () => void) => {
    if (openSubscription(productDetail) || !checkSelection()) return undefined;
    if (!(await knowsBundle()) && !isStillHere()) {
      onLeft?.();
      return undefined;
    }
    const variant = checkSelection();
    if (!variant) return undefined;
    const line = cartLineOf(variant, store.getState());
    if (!(await findAppointment({ productId, variantId: variant.id }))) return { line, variant };
    if (isStillHere()) openTimes(variant);
    else onLeft?.();
    return undefined;
  };

  const [handleAddToCart, isAdding] = usePress(async () => {
    const found = await findLine(mark(), () => tellLeftTooEarly(productDetail));
    if (!found) return;
    const { line, variant } = found;
    const { selectedOptions = [] } = store.getState();
    const answer = await addToCart([line]);
    if (!answer?.isAdded) return; // the shopper was told why
    onAdded?.(variant);
    eventManager.trackAddToCart({
      product_name: productDetail?.title ?? '',
      product_id: cleanShopifyPrefix(productId),
      product_price: Number(variant.price?.amount) || 0,
      currency: variant.price?.currencyCode,
      number: line.quantity,
      variant: selectedOptions,
    });
  });

  const choice = () => {
    const { quantity, selectedOptions } = store.getState();
    return JSON.stringify({ quantity, selectedOptions });
  };
  /** Buys the variant alone, past the cart: the one that is chosen when the checkout opens. */
  const [handlePressBuyNow, isBuying] = usePress(async () => {
    const isStillHere = mark();
    for (let chosen = ''; isStillHere() && choice() !== chosen;) {
      chosen = choice();
      const found = await findLine(isStillHere);
      const isStillWanted = () => isStillHere() && choice() === chosen;
      if (found && isStillWanted() && (await buyNow(found.line, isStillWanted)))
        return onBuyNow?.();
    }
    return undefined;
  });

  const handleBackInStock = () =>
    navigateNow('BackInStockScreen', {
      product_title: productDetail?.title ?? '',
      product_id: bareNumber(productDetail?.id),
      variant_id: bareNumber(selectedVariant?.id),
      variant_title: selectedVariant?.title ?? '',
      variant_list: variants,
      type: 'email',
    });
  const [handleMakeAnOffer, isOffering] = usePress(async () => {
    const isStillHere = mark();
    const variant = selectedVariant;
    const isAppointment = variant && (await findAppointment({ productId, variantId: variant.id }));
    if (!isStillHere()) return;
    if (isAppointment) openTimes(variant);
    else navigateNow('MakeAnOfferScreen', { handled: productDetail?.handle });
  });

  return {
    handleAddToCart,
    handlePressBuyNow,
    handleBackInStock,
    handleMakeAnOffer,
    loadingState: {
      checkoutNowButton: isBuying,
      addToCartButton: isAdding,
      makeAnOfferButton: isOffering,
    },
    productDetail,
    selectedVariant,
    isSoldOut,
    isVariantHasBooking,
    isFindingOut: booking.isLoading || isVariantOnItsWay,
    appIntegrationBackInStock: integrationByCategory('back_in_stock')?.app_code,
    appIntegrationMakeAnOffer: integrationByCategory('pricing_optimization')?.app_code,
  };
}
