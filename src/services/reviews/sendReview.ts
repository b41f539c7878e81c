import { queryClient } from '@/services/clients/queryClient';
import { productsQueryService } from '@/services/products/productsQueryService';
import { addShopifyPrefix } from '@/utils/shopifyId';
import { earnForReview } from './earnForReview';
import { sendReviewAPI, type NewReview, type ReviewedProduct } from './reviewApi';
import { reviewQueryKeys } from './reviewQueryService';

/** The product as the shop has it now; nothing when it is no longer sold, or can't be read. */
async function reviewedProduct(productId: string): Promise<ReviewedProduct | undefined> {
  const detail = productsQueryService.getProductDetail(addShopifyPrefix(productId));
  const answer = await queryClient.ensureQueryData(detail).catch(() => undefined);
  const product = answer?.data.data.product;
  return product?.id
    ? {
        id: productId,
        title: product.title ?? '',
        url: product.handle ?? '',
        description: product.description ?? '',
        image: product.featuredImage?.url ?? product.images?.nodes[0]?.url ?? '',
      }
    : undefined;
}

/** Hands a review to the shop's review app. Fails when that did not take it. */
export async function sendReview(review: NewReview) {
  const product = await reviewedProduct(review.product_id);
  await sendReviewAPI({ ...review, product });
  void queryClient.invalidateQueries({ queryKey: reviewQueryKeys.base() });
  // points are a gift on top: without them the review stands all the same
  earnForReview({ id: review.product_id, title: product?.title ?? '' }).catch(() => {});
}
