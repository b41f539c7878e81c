import { useState } from 'react';
import { QuantityStepper } from '@/components/cart/QuantityStepper';
import { useTranslation } from '@/i18n/translator';
import type { DesignElement } from '@/stores/branding';
import { useProductDetailStore } from '../productDetail/productDetailStore';
import { useProductDetail } from '../productDetail/useProductDetail';

/** How many of the product to buy. */
export function QuantityComponent(design: DesignElement) {
  const { t } = useTranslation();
  const { isSoldOut } = useProductDetail();
  const [quantity, set] = useProductDetailStore((state) => state.quantity);
  /** An emptied field stays empty while somebody types. */
  const [isEmpty, setEmpty] = useState(false);

  const type = (text: string) => {
    setEmpty(text === '');
    const typed = Number(text);
    if (typed >= 1) set({ quantity: typed });
  };
  return (
    <QuantityStepper
      {...design}
      label={t('product:quantity')}
      value={isEmpty ? '' : String(quantity)}
      widths={[80, 50]}
      canLower={quantity > 1}
      canRaise={!isSoldOut}
      onStep={(by) => set({ quantity: quantity + by })}
      onType={type}
      onLeave={() => setEmpty(false)}
    />
  );
}
