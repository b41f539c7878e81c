import { useEffect, useEffectEvent } from 'react';
import { useProductDetailStore } from '@/components/product/productDetail/productDetailStore';
import { useProductDetail } from '@/components/product/productDetail/useProductDetail';
import { variantOfPicture } from './variantThumbnails';

/** Who turns the gallery to the picture of a variant chooses that variant. One that is sold out clears the choice. */
export function useVariantOfPicture(url?: string) {
  const { variants, selectedOptions, setProductDetailStore } = useProductDetail();
  const [isBundle] = useProductDetailStore((state) => Boolean(state.simpleBundleOptions?.length));

  const choose = useEffectEvent(() => {
    const variant = variantOfPicture(url, { variants, selectedOptions });
    if (variant === 'keep') return;
    setProductDetailStore({
      selectedOptions: variant?.selectedOptions,
      // a bundle is bought as its one variant, whatever is chosen in it
      ...(!isBundle && { selectedVariant: variant }),
    });
  });
  useEffect(() => choose(), [url, variants]);
}
