import { DEFAULT_VARIANT_TITLE } from '@/config/constants';
import type { Cart } from '@/services/cart/types';
import type { SelectedOption } from '@/services/products/types';

/** A bundle app reads its choices from the cart's line, one by one and all together. */
export function bundleAttributes(options: SelectedOption[]) {
  const chosen = options.filter(({ value }) => value !== DEFAULT_VARIANT_TITLE);
  return [
    ...chosen.map(({ name, value }) => ({ key: name, value })),
    { key: '_bundle_selection', value: chosen.map(({ value }) => value).join(' <> ') },
  ];
}

/** How many of a variant a cart holds. */
export const piecesOf = (variantId: string, cart?: Cart | null) =>
  (cart?.lines.nodes ?? [])
    .filter(({ merchandise }) => merchandise.id === variantId)
    .reduce((sum, { quantity }) => sum + quantity, 0);
