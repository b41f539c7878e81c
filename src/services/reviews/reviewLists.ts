import { infiniteQueryOptions } from '@tanstack/react-query';
import { integrationProxyClient } from '@/services/clients/integrationProxyClient';

/** A review or a question, as the shop's review app lists it. */
export interface ReviewItem {
  id: string | number;
  author?: string;
  createdAt?: string;
  rating?: number;
  title?: string;
  content?: string;
}
interface ReviewPage {
  data: ReviewItem[];
  meta?: { nextPage?: string | number | null };
}
interface ReviewListParams {
  /** The review app's code. */
  app: string;
  /** The bare id. */
  product_id: string;
}

const ORDER = { limit: 20, order_by: 'date', order_type: 'desc' };

const list = (kind: 'reviews' | 'questions') => (params: ReviewListParams) =>
  infiniteQueryOptions({
    queryKey: ['review_rating', kind, { ...params, ...ORDER }],
    queryFn: ({ pageParam: page }) =>
      integrationProxyClient.get<ReviewPage>(`product_review/v1/${params.app}/${kind}`, {
        params: { ...ORDER, product_id: params.product_id, page },
      }),
    initialPageParam: undefined as string | number | undefined,
    getNextPageParam: ({ data: { data } }) =>
      (data.data.length > 0 && data.meta?.nextPage) || undefined,
  });

/** What people wrote about one product, page by page. */
export const reviewLists = { getReviews: list('reviews'), getQuestions: list('questions') };
