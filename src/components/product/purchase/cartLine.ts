import { BUNDLE_SELECTION, DEFAULT_VARIANT_TITLE } from '@/config/constants';
import type { ProductVariant, SelectedOption } from '@/services/products/types';
import { addShopifyPrefix } from '@/utils/shopifyId';
import type { ProductDetailState } from '../productDetail/productDetailStore';

/** A bundle app reads its choices from the cart's line, one by one and all together. */
function bundleAttributes(options: SelectedOption[]) {
  const chosen = options.filter(({ value }) => value !== DEFAULT_VARIANT_TITLE);
  return [
    ...chosen.map(({ name, value }) => ({ key: name, value })),
    { key: BUNDLE_SELECTION, value: chosen.map(({ value }) => value).join(' <> ') },
  ];
}

/** What goes into a cart of a variant, with all that was chosen on its page. */
export const cartLineOf = (
  { id }: ProductVariant,
  { quantity, selectedOptions = [], simpleBundleOptions }: ProductDetailState,
) => ({
  merchandiseId: addShopifyPrefix(id, { type: 'variant' }),
  quantity,
  ...(simpleBundleOptions?.length && { attributes: bundleAttributes(selectedOptions) }),
});
