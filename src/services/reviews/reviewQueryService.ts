import { queryOptions } from '@tanstack/react-query';
import * as api from './reviewApi';

export const reviewQueryKeys = {
  base: () => ['review_rating'] as const,
  getRatingsProduct: ({ product_ids }: Pick<api.RatingsParams, 'product_ids'>) =>
    ['review_rating', 'ratings', ...product_ids] as const,
};

export const reviewQueryService = {
  getRatingsProduct: (params: api.RatingsParams) =>
    queryOptions({
      queryKey: reviewQueryKeys.getRatingsProduct(params),
      queryFn: () => api.getRatingsProductAPI(params),
    }),
};
