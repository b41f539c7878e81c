import { infiniteQueryOptions } from '@tanstack/react-query';
import type { ProxyBody } from '@/services/clients/integrationProxyClient';
import { recordOf, recordsOf, textOf } from '@/utils/records';
import { getQuestionsAPI, getReviewsAPI, type ReviewListParams } from './reviewApi';
import { reviewQueryKeys } from './reviewQueryService';

/** A review or a question, as the shop's review app lists it. Texts are empty where it has none. */
export interface ReviewItem {
  id: string;
  author: string;
  /** A country's code in small letters. */
  country: string;
  createdAt: string;
  /** 1 to 5; 0 without stars. */
  rating: number;
  title: string;
  content: string;
  /** Addresses of photos. */
  images: string[];
  /** What the shop answered. */
  reply: string;
  totalLikes: number;
  totalDislikes: number;
}
interface ReviewPage {
  items: ReviewItem[];
  nextPage: number;
}

const numberOf = (value: unknown) => Number(value) || 0;

const itemOf = (item: Record<string, unknown>): ReviewItem => ({
  id: String(item.id ?? ''),
  author: textOf(item.author).trim(),
  country: textOf(item.country).toLowerCase(),
  createdAt: textOf(item.createdAt),
  rating: numberOf(item.rating),
  title: textOf(item.title),
  content: textOf(item.content),
  images: Array.isArray(item.images) ? item.images.map(textOf) : [],
  reply: textOf(recordOf(item.reply)?.reply),
  totalLikes: numberOf(item.totalLikes),
  totalDislikes: numberOf(item.totalDislikes),
});

/** The list stands in the body's data, with its `meta`; some apps put both one floor higher. */
function pageOf(body: ProxyBody): ReviewPage {
  const page = recordOf(body.data) ?? body;
  return {
    items: recordsOf(page.data).map(itemOf),
    nextPage: numberOf(recordOf(page.meta)?.nextPage),
  };
}

const list =
  (kind: 'getReviews' | 'getQuestions', fetchPage: typeof getReviewsAPI) =>
  (params: ReviewListParams) =>
    infiniteQueryOptions({
      queryKey: reviewQueryKeys[kind](params),
      queryFn: async ({ pageParam }) =>
        pageOf((await fetchPage({ ...params, page: pageParam })).data),
      initialPageParam: undefined as number | undefined,
      // an app that names the same page again, or the first one, has no more
      getNextPageParam: ({ items, nextPage }, _pages, page = 1) =>
        items.length > 0 && nextPage > page ? nextPage : undefined,
      // another order takes the place of the rows when it is there; another product's rows never stay
      placeholderData: (rows, before) =>
        before?.queryKey[2].product_id === params.product_id ? rows : undefined,
    });

/** What people wrote about one product, page by page. */
export const reviewLists = {
  getReviews: list('getReviews', getReviewsAPI),
  getQuestions: list('getQuestions', getQuestionsAPI),
};
