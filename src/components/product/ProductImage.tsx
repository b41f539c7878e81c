import type { DimensionValue } from 'react-native';
import { ImageElement } from '@/components/core/engine/ImageElement';
import type { Product, ProductVariant } from '@/services/products/types';
import { useBranding } from '@/theme/theme';

interface ProductImageProps {
  product?: Product;
  /** Its own picture comes first. */
  variant?: ProductVariant;
  width?: DimensionValue;
}

/** A small picture of a product, in the proportions of its card. */
export function ProductImage({ product, variant, width }: ProductImageProps) {
  const settings = useBranding().branding.elements?.product_item?.elements?.image?.settings;
  return (
    <ImageElement
      settings={{ ratio: 0.75, ...settings, width, border_radius: 0, border_color: undefined }}
      image_url={variant?.image?.url || product?.featuredImage?.url}
    />
  );
}
