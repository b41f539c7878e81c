import type { ProductMedia, ProductVariant } from '@/services/products/types';

/** For a gallery with thumbnails: each picture of a variant once, after all others. */
export function withVariantPictures(
  media: ProductMedia[],
  variants: ProductVariant[],
): ProductMedia[] {
  const pictures = new Map(variants.map(({ image }) => [image?.url, image]));
  pictures.delete(undefined);
  const pages = Array.from(pictures.values(), (image) => ({
    id: image?.id,
    mediaContentType: 'IMAGE' as const,
    image,
  }));
  return [...media.filter(({ image }) => !pictures.has(image?.url)), ...pages];
}
