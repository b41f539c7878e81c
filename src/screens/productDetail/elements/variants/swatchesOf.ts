import { processColor } from 'react-native';
import type { ProductVariant } from '@/services/products/types';

/** Alpha comes first in the device's number: nobody sees a swatch in "Transparent". */
const canBeSeen = (color: string) => Number(processColor(color)) >>> 24 > 0;

/**
 * What the swatches of an option show of a color: itself or, where its name says nothing to the device, a picture of the
 * product in it. Nothing where other colors have that picture, too: variants without one of their own get the product's
 * from Shopify.
 */
export function swatchesOf(name: string, variants: ProductVariant[]) {
  const valuesOf = new Map<string, Set<string>>();
  for (const { image, selectedOptions } of variants) {
    const value = selectedOptions.find((option) => option.name === name)?.value;
    if (!image?.url || !value) continue;
    valuesOf.set(image.url, (valuesOf.get(image.url) ?? new Set()).add(value));
  }
  const pictures = [...valuesOf].filter(([, values]) => values.size === 1);

  return (value: string) => {
    const color = value.toLowerCase();
    if (canBeSeen(color)) return { color };
    const picture = pictures.find(([, values]) => values.has(value))?.[0];
    return picture ? { picture } : undefined;
  };
}
