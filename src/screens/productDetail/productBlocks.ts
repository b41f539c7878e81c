import { hasChoice } from '@/services/products/hasChoice';
import type { Product } from '@/services/products/types';
import type { DesignScreen } from '@/stores/appDesign';
import { ProductDetailElement as Type } from './elements/ProductDetailElement';

interface Conditions {
  product: Product;
  hasBundle: boolean;
  /** The shop has an app for reviews. */
  hasReviews: boolean;
}

/** The blocks of the merchant's design that have something to show for a product, without header and footer. */
export function productBlocks(
  screen: DesignScreen | undefined,
  { product, hasBundle, hasReviews }: Conditions,
) {
  const isEmpty: Record<string, boolean> = {
    [Type.ProductDetailHeader]: true,
    [Type.ProductDetailFooter]: true,
    [Type.ProductDetailVariant]: !hasChoice(product) && !hasBundle,
    [Type.ProductDetailDescription]: !product.description && !product.descriptionHtml,
    [Type.ProductDetailRatingReviews]: !hasReviews,
  };
  const blocks = Array.isArray(screen?.blocks) ? screen.blocks : [];
  return blocks.filter(({ type, visibility }) => visibility && !isEmpty[type]);
}
