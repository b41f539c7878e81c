import { FailedRead, read } from '@/services/clients/answer';
import { integrationProxyClient } from '@/services/clients/integrationProxyClient';
import type { ReviewOrder } from '@/stores/ratingReviews';

export interface ProductRatingSummary {
  /** The bare id. */
  productId: string | number;
  averageRating?: number;
  totalRating?: number;
  ratingDetails?: { starRating: number; total: number }[];
}
export interface RatingsParams {
  /** The review app's code. */
  app: string;
  /** Bare ids. */
  product_ids: string[];
}
export interface ReviewListParams extends ReviewOrder {
  app: string;
  /** The bare id. */
  product_id: string;
  limit: number;
}
interface ReactionParams {
  app: string;
  product_id: string;
  review_id: string;
  type: 'upVote' | 'downVote';
}
/** The product as the review app remembers it beside a review. */
export interface ReviewedProduct {
  id: string;
  title: string;
  /** The handle. */
  url: string;
  description: string;
  image: string;
}
export interface NewReview {
  app: string;
  product_id: string;
  name: string;
  email: string;
  /** 1 to 5. */
  rate: number;
  title: string;
  body: string;
  /** Addresses of uploaded photos. */
  images: string[];
  product?: ReviewedProduct;
}

type Page = ReviewListParams & { page?: number };
const pathOf = (app: string) => `product_review/v1/${app}`;

export const getReviewsAPI = ({ app, ...params }: Page) =>
  read(integrationProxyClient.get(`${pathOf(app)}/reviews`, { params }));

export const getQuestionsAPI = (params: Page) =>
  read(integrationProxyClient.get(`${pathOf(params.app)}/questions`, { params }));

export const getRatingsProductAPI = ({ app, product_ids }: RatingsParams) =>
  read(
    integrationProxyClient.get<ProductRatingSummary[]>(`${pathOf(app)}/reviews/products`, {
      params: { product_ids },
    }),
  );

/** Counts only when the review app says so. */
export async function reactionReviewAPI({ app, type, ...review }: ReactionParams) {
  const answer = await read(integrationProxyClient.post(`${pathOf(app)}/reviews/${type}`, review));
  if ((answer.data as { status?: unknown }).status !== true) throw new FailedRead(answer);
}

export const sendReviewAPI = (review: NewReview) =>
  read(integrationProxyClient.post(`${pathOf(review.app)}/reviews`, review));
