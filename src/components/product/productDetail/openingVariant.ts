import type { ProductVariant, SelectedOption } from '@/services/products/types';
import { compareShopifyId } from '@/utils/shopifyId';

/** What a link or an order asks for. */
export interface WantedVariant {
  variantId?: string | number;
  selectedOptions?: SelectedOption[];
}

const isSame = (options: SelectedOption[], others: SelectedOption[] = []) =>
  options.length === others.length &&
  options.every(
    ({ name, value }, index) => name === others[index]?.name && value === others[index]?.value,
  );

/**
 * The variant that is chosen when a product opens. A merchant who wants the first one chosen gets it, also
 * where a link names another.
 */
export function openingVariant(
  variants: ProductVariant[],
  { variantId, selectedOptions, wantsFirst }: WantedVariant & { wantsFirst: boolean },
) {
  if (wantsFirst || variants.length < 2) return variants[0];
  const named = variants.find(({ id }) => variantId && compareShopifyId(id, variantId));
  return named ?? variants.find((variant) => isSame(variant.selectedOptions, selectedOptions));
}
