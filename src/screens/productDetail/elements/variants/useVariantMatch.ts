import { useEffect, useEffectEvent } from 'react';
import { useProductDetailStore } from '@/components/product/productDetail/productDetailStore';
import { useProductDetail } from '@/components/product/productDetail/useProductDetail';

/** A shopper who goes through several values looks for one variant. */
const SETTLED = 100;

/** Makes the chosen variant follow the chosen options. That of a bundle stays: its options name no variant. */
export function useVariantMatch() {
  const { selectedOptions, selectedVariant, getVariant, setProductDetailStore } =
    useProductDetail();
  const [isBundle] = useProductDetailStore((state) => Boolean(state.simpleBundleOptions?.length));

  const match = useEffectEvent(() => {
    const variant = getVariant(selectedOptions ?? []);
    if (variant !== selectedVariant) setProductDetailStore({ selectedVariant: variant });
  });
  useEffect(() => {
    if (isBundle) return undefined;
    if (!selectedOptions) return match();
    const timer = setTimeout(match, SETTLED);
    return () => clearTimeout(timer);
  }, [selectedOptions, isBundle]);
}
