import type { ReviewOrder } from '@/stores/ratingReviews';

/** The orders in which reviews can be read; the texts of `title` stand side by side. */
export const reviewSortList: (ReviewOrder & { title: string[] })[] = [
  { order_by: 'date', order_type: 'desc', title: ['search_filter:sort_date_new_to_old'] },
  { order_by: 'date', order_type: 'asc', title: ['search_filter:sort_date_old_to_new'] },
  {
    order_by: 'rating',
    order_type: 'desc',
    title: ['search_filter:sort_rating', 'search_filter:sort_rating_high_to_low'],
  },
  {
    order_by: 'rating',
    order_type: 'asc',
    title: ['search_filter:sort_rating', 'search_filter:sort_rating_low_to_high'],
  },
];

export const formatSortId = ({ order_by, order_type }: ReviewOrder) => `${order_by}-${order_type}`;
