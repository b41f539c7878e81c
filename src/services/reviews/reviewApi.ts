import { integrationProxyClient } from '@/services/clients/integrationProxyClient';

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

export const getRatingsProductAPI = ({ app, product_ids }: RatingsParams) =>
  integrationProxyClient.get<ProductRatingSummary[]>(`product_review/v1/${app}/reviews/products`, {
    params: { product_ids },
  });
