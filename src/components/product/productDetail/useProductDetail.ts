import { use, useCallback } from 'react';
import { useShallow } from 'zustand/react/shallow';
import type { ProductVariant, SelectedOption } from '@/services/products/types';
import { isPluginOn, useShopInfoStore } from '@/stores/shopInfo';
import {
  ProductDetailContext,
  useProductDetailStore,
  useProductDetailStoreApi,
} from './productDetailStore';

export const isVariantOf = (options: SelectedOption[]) => (variant: ProductVariant) =>
  variant.selectedOptions.length === options.length &&
  variant.selectedOptions.every(({ name, value }) =>
    options.some((option) => option.name === name && option.value === value),
  );

/** The product on the page, the choice made so far, and what most of the page's elements do with them. */
export function useProductDetail() {
  const [state, setProductDetailStore] = useProductDetailStore(
    useShallow(
      ({ productDetail, variants, media, selectedVariant, selectedOptions, imageRef }) => ({
        productDetail,
        variants,
        media,
        selectedVariant,
        selectedOptions,
        imageRef,
      }),
    ),
  );
  const { productDetail, media, selectedVariant, imageRef } = state;
  const store = useProductDetailStoreApi();
  const { translationY } = use(ProductDetailContext);
  const hiddenOutOfStockVariants = useShopInfoStore(({ shopInfo }) =>
    isPluginOn(shopInfo, 'out_of_stock_variant_hiding'),
  );

  /**
   * The variant that a complete choice names; the gallery moves to its picture. For the one that is chosen
   * already it stays: the shopper may have gone on to another picture.
   */
  const getVariant = useCallback(
    (options: SelectedOption[]) => {
      const now = store.getState();
      if (options.length !== now.productDetail?.options?.length) return undefined;
      const variant = now.variants.find(isVariantOf(options));
      const picture = variant === now.selectedVariant ? undefined : variant?.image?.url;
      const imageIndex = picture ? now.media.findIndex(({ image }) => image?.url === picture) : -1;
      if (imageIndex >= 0) store.setState({ imageIndex });
      return variant;
    },
    [store],
  );

  const scrollImageTo = useCallback(
    (index: number) => {
      if (index >= 0 && index < media.length)
        imageRef.current?.scrollToIndex({ index, animated: true });
    },
    [imageRef, media.length],
  );

  return {
    ...state,
    setProductDetailStore,
    translationY,
    isSoldOut: !(selectedVariant ?? productDetail)?.availableForSale,
    hiddenOutOfStockVariants,
    getVariant,
    scrollImageTo,
  };
}
