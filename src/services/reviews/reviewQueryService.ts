import { mutationOptions, queryOptions } from '@tanstack/react-query';
import { recordsOf } from '@/utils/records';
import * as api from './reviewApi';

export const reviewQueryKeys = {
  base: () => ['review_rating'] as const,
  getReviews: <Params extends object>(params: Params) =>
    ['review_rating', 'reviews', params] as const,
  getQuestions: <Params extends object>(params: Params) =>
    ['review_rating', 'questions', params] as const,
  getRatingsProduct: ({ product_ids }: Pick<api.RatingsParams, 'product_ids'>) =>
    ['review_rating', 'ratings', ...product_ids] as const,
  sendReview: () => ['review_rating', 'send_review'] as const,
  reactionReview: () => ['review_rating', 'reaction'] as const,
};

/** Some review apps write the average as a text, such as "0.0". */
const summaryOf = (summary: api.ProductRatingSummary) => ({
  ...summary,
  averageRating: Number(summary.averageRating) || 0,
});

export const reviewQueryService = {
  getRatingsProduct: (params: api.RatingsParams) =>
    queryOptions({
      queryKey: reviewQueryKeys.getRatingsProduct(params),
      queryFn: async () =>
        recordsOf<api.ProductRatingSummary>((await api.getRatingsProductAPI(params)).data.data).map(
          summaryOf,
        ),
    }),
  reactionReview: () =>
    mutationOptions({
      mutationKey: reviewQueryKeys.reactionReview(),
      mutationFn: api.reactionReviewAPI,
    }),
};
