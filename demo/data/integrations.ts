/** The outside apps that the shop uses, one record each. */
export interface Integration {
  app_code: string;
  status: number;
  category: { type: string };
  config_key: Record<string, unknown>;
  meta: Record<string, unknown>;
}

const app = (type: string, app_code: string, meta = {}, config_key = {}): Integration => ({
  app_code,
  status: 1,
  category: { type },
  config_key,
  meta,
});

const sort = (display: string, sortKey: string, sortOrder: string) => ({
  display: [display],
  sortKey,
  sortOrder,
});

/**
 * Searches and filters in Shopify's place. The shop does without it until it stands in the list below, or until a test
 * puts it there: `demo.rule({ path: 'v1/integrations', merge: { data: [searchApp] } })`.
 */
export const searchApp = app('search_nav_filter', 'searchanise', {
  sort_list: [
    sort('sort_relevant', 'relevance', 'desc'),
    sort('bestselling', 'sales_amount', 'desc'),
    sort('sort_title_az', 'title', 'asc'),
    sort('sort_title_za', 'title', 'desc'),
    sort('sort_price_lowfirst', 'price', 'asc'),
    sort('sort_price_highfirst', 'price', 'desc'),
    sort('sort_date_new_to_old', 'created', 'desc'),
  ],
});

/**
 * Lets shoppers choose pickup or delivery, without which there is no checkout. A test switches it on in the same way:
 * `demo.rule({ path: 'v1/integrations', merge: { data: [deliveryApp] } })`.
 */
export const deliveryApp = app('delivery_pickup', 'pickeasy');

export const integrations: Integration[] = [
  app('product_reviews', 'judgeme', { get_reviews: true, get_questions: true }),
];
