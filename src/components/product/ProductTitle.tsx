import { TextElement } from '@/components/core/engine/TextElement';
import type { Product } from '@/services/products/types';
import { useBranding } from '@/theme/theme';
import { titleRemovedLindraText } from '@/utils/titleRemovedLindraText';

/** A product's title on one line, as product cards write it. */
export function ProductTitle({ product }: { product?: Product }) {
  const settings = useBranding().branding.elements?.product_item?.elements?.name?.settings;
  return (
    <TextElement
      settings={{ ...settings, number_of_line: 1 }}
      value={titleRemovedLindraText(product?.title)}
      useI18n={false}
    />
  );
}
