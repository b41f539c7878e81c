import { lazyElement } from '@/components/core/engine/lazyElement';
import type { RendererTable } from '@/components/core/engine/registry';
import { ProductDetailElement } from './ProductDetailElement';

/** The elements of a product's page. Its header and footer stand outside the blocks: the page places them. */
export const ProductDetailElementsList: RendererTable = {
  [ProductDetailElement.ProductDetailImage]: lazyElement(
    () => import('./gallery/ProductDetailImage'),
  ),
  [ProductDetailElement.ProductImageThumbnail]: lazyElement(
    () => import('./thumbnails/ProductImageThumbnail'),
  ),
  [ProductDetailElement.ProductDetailInfo]: lazyElement(
    () => import('@/components/product/productDetail/ProductDetailInfo'),
  ),
  [ProductDetailElement.ProductDetailVariant]: lazyElement(
    () => import('./variants/ProductDetailVariant'),
  ),
  [ProductDetailElement.ProductDetailQuantity]: lazyElement(
    () => import('./quantity/ProductDetailQuantity'),
  ),
  [ProductDetailElement.ProductActions]: lazyElement(() => import('./actions/ProductActions')),
  [ProductDetailElement.ProductDetailDescription]: lazyElement(
    () => import('./description/ProductDetailDescription'),
  ),
  [ProductDetailElement.ProductDetailRatingReviews]: lazyElement(
    () => import('./ratingReviews/ProductDetailRatingReviews'),
  ),
  [ProductDetailElement.ProductDetailRecommendation]: lazyElement(
    () => import('./recommendation/ProductDetailRecommendation'),
  ),
};
