import { useCallback, useEffect, useRef } from 'react';
import { useProductDetailStore } from '@/components/product/productDetail/productDetailStore';

/** Keeps the gallery's list and the page's `imageIndex` together, whichever of the two moves. */
export function useGalleryPage(count: number) {
  const [imageIndex, set] = useProductDetailStore((state) => state.imageIndex);
  const [list] = useProductDetailStore((state) => state.imageRef);

  /** The page that the list stands on, or is on its way to: a finger on it must not be worked against. */
  const shown = useRef(imageIndex);
  useEffect(() => {
    if (shown.current === imageIndex || imageIndex >= count) return;
    shown.current = imageIndex;
    list.current?.scrollToIndex({ index: imageIndex, animated: true });
  }, [imageIndex, count, list]);

  const turnTo = (index: number) => set({ imageIndex: index });
  const turnBy = useCallback(
    (pages: number) => {
      const index = imageIndex + pages;
      if (index >= 0 && index < count) set({ imageIndex: index });
    },
    [imageIndex, count, set],
  );
  /** For the list, once it has come to rest. */
  const rest = (index: number) => {
    shown.current = index;
    if (index !== imageIndex) turnTo(index);
  };
  return { imageIndex, turnTo, turnBy, list, rest };
}
