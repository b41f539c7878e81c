import type { ProductPicture, ProductVariant, SelectedOption } from '@/services/products/types';

export interface VariantThumbnail extends ProductPicture {
  /** Any variant with this picture is for sale. */
  isAvailable: boolean;
}

/** The pictures of the variants, each once, in the order in which they first appear. */
export function variantThumbnails(variants: ProductVariant[]): VariantThumbnail[] {
  const thumbnails = new Map<string, VariantThumbnail>();
  for (const { image, availableForSale } of variants) {
    const isKnownForSale = image && thumbnails.get(image.url)?.isAvailable;
    if (image?.url && !isKnownForSale)
      thumbnails.set(image.url, { ...image, isAvailable: availableForSale });
  }
  return [...thumbnails.values()];
}

/**
 * The variant to choose for a picture: one for sale, if possible with something of the earlier choice.
 * "keep" when the choice fits the picture already, or no variant has it.
 */
export function variantOfPicture(
  url: string | undefined,
  {
    variants,
    selectedOptions = [],
  }: { variants: ProductVariant[]; selectedOptions?: SelectedOption[] },
): ProductVariant | undefined | 'keep' {
  const isChosen = ({ name, value }: SelectedOption) =>
    selectedOptions.some((option) => option.name === name && option.value === value);
  const pictured = variants.filter(({ image }) => url && image?.url === url);
  if (pictured.length === 0 || pictured.some((variant) => variant.selectedOptions.every(isChosen)))
    return 'keep';
  const forSale = pictured.filter((variant) => variant.availableForSale);
  return forSale.find((variant) => variant.selectedOptions.some(isChosen)) ?? forSale[0];
}
