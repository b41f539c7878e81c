import { markPlace } from '@/routing/markPlace';
import { useCartActions } from '@/services/cart/useCartActions';
import { findAppointment } from '@/services/integrations/booking/useAEBooking';
import { findIntegration } from '@/services/integrations/findIntegration';
import type { Product, ProductVariant } from '@/services/products/types';
import { eventManager } from '@/tracking/eventManager';
import { addShopifyPrefix, cleanShopifyPrefix } from '@/utils/shopifyId';
import { usePress } from '@/utils/usePress';
import { openSubscription } from '../purchase/openSubscription';
import { openQuickSelect } from '../quickSelect/openQuickSelect';
import type { AddedToCartProduct } from './types';

const describe = (product: Product, variant: ProductVariant): AddedToCartProduct => ({
  id: cleanShopifyPrefix(product.id),
  options: variant.selectedOptions.map(({ name, value }) => `${name} ${value}`),
  image: variant.image?.url || product.featuredImage?.url || '',
});

/** Only the sheet finds out of what a bundle is made, and leads to an appointment's times. */
const needsSheet = async ({ id: productId }: Product, { id: variantId }: ProductVariant) =>
  Boolean((await findIntegration('product_bundles'))?.status) ||
  findAppointment({ productId, variantId });

/** Puts a product into the cart from its card; one with a choice to make opens the sheet for it. */
export function useAddFromCard(
  product: Product,
  onAddToCart?: (added: AddedToCartProduct) => void,
  from?: string,
) {
  const { addToCart } = useCartActions();

  const [add, isAdding] = usePress(async () => {
    if (openSubscription(product)) return;
    const isStillHere = markPlace();
    const [variant, ...others] = product.variants?.nodes ?? [];
    if (!variant || others.length > 0 || (await needsSheet(product, variant))) {
      const onAddProduct = (added: ProductVariant) => onAddToCart?.(describe(product, added));
      return openQuickSelect({ product, from, onAddProduct, isStillHere });
    }
    const merchandiseId = addShopifyPrefix(variant.id, { type: 'variant' });
    const answer = await addToCart([{ merchandiseId, quantity: 1 }]);
    if (!answer?.isAdded) return; // the shopper was told why
    eventManager.trackAddToCart({
      product_name: product.title ?? '',
      product_id: cleanShopifyPrefix(product.id),
      product_price: Number(variant.price.amount) || 0,
      currency: variant.price.currencyCode,
      number: 1,
      variant: variant.selectedOptions,
    });
    onAddToCart?.(describe(product, variant));
  });
  return { add, isAdding };
}
