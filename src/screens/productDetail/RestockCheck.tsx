import { useProductDetail } from '@/components/product/productDetail/useProductDetail';
import { useOnVisit } from '@/utils/useOnVisit';

/** A sale begins while people have the app open: they come back to see whether what they chose is there again. */
export function RestockCheck({ ask }: { ask: () => void }) {
  const { isSoldOut } = useProductDetail();
  useOnVisit(() => {
    if (isSoldOut) ask();
  });
  return null;
}
