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

/** Gives points for orders, and rewards for points. */
export const loyaltyApp = app('loyalty_reward', 'vellmark');

/** Knows what people wrote about the shop at Google, for the block of that kind. */
const googleReviewsApp = app('social_proof', 'google_reviews');

const reviewApp = app('product_reviews', 'judgeme', {
  get_reviews: true,
  get_questions: true,
  sort_reviews: true,
  create_review: true,
  up_vote: true,
  down_vote: true,
});

/** Gives something along with an order. */
export const giftApp = app('gift_with_purchase', 'kelvo');

/** Signs in with an account that people have elsewhere. */
export const socialLoginApp = app('accounts_and_login', 'hiko');

/** Lets the merchant make up the form with which customers register. */
export const registrationApp = app('accounts_and_login', 'bonify', {}, { api_key: 'demo-shop' });

/** Sells appointments. */
export const bookingApp = app('appointment_booking', 'appointments');

/** Tells by e-mail, or by WhatsApp, when a product is back. */
export const restockMailApp = app('back_in_stock', 'back_in_stock_restock_alerts');
export const restockWhatsAppApp = app('back_in_stock', 'back_in_stock_notify_me_duck');

/** Tells in which of the shop's places a product lies. */
const stockApp = app('stock', 'geostock');

/** Size charts: as tables that the app draws, or as a piece of the product's web page. */
const sizeChartApp = app('size_chart_and_guide', 'kiwi');
const sizePageApp = app('size_chart_and_guide', 'mage_size_chart');

/** Links articles that have a product for each color or pattern. */
const swatchApp = app('product_variant', 'platmart_color_swatches');

const offerApp = app('pricing_optimization', 'magical_make_an_offer');
const bundlesApp = app('product_bundles', 'simple_bundles');
export const popUpApp = app('pop_ups', 'brellis');
const zipApp = app('delivery_and_pickups_other', 'zipprover');

/** Chats with the people of the shop; one opens from the header, the others from a corner of the home screen. */
const chat = (app_code: string, chat_button_type: string, position?: string) =>
  app('chat', app_code, {}, { chat_button_type, position, public_key: 'demo-shop' });
const chatApps = [
  chat('shopify_inbox', 'floating_chat_bubble', 'bottom_right'),
  chat('tidio_chat', 'embedded_on_header'),
  chat('gorgias', 'floating_chat_bubble', 'bottom_left'),
  chat('rep_ai', 'floating_chat_bubble', 'bottom_left'),
];

/** Hear what shoppers do; the page "/demo/analytics" shows what each was told. */
export const analyticsApps = [
  ['amplitude', 'api_token'],
  ['appsflyer', 'devkey'],
  ['facebook_ad'],
  ['ga_fb'],
  ['klaviyo', 'public_key'],
  ['mixpanel', 'project_token'],
  ['uxcam', 'api_key'],
].map(([code = '', key]) => app('customer_analytics', code, {}, key ? { [key]: 'demo-shop' } : {}));

/** What the shop uses when it opens. */
export const integrations: Integration[] = [googleReviewsApp, reviewApp, loyaltyApp];

/** All that it can use, and where that shows. One chooses among them at "/demo/apps". */
export const knownApps: [Integration, string][] = [
  [reviewApp, 'Reviews: every product page'],
  [googleReviewsApp, 'Google reviews: the block of that name'],
  [loyaltyApp, 'Points and rewards: the loyalty tab'],
  [searchApp, 'Search and filters: the list of products'],
  [deliveryApp, 'Pickup and delivery: the cart'],
  [giftApp, 'Gifts: the cart, and the badge on products that bring one'],
  [socialLoginApp, 'Sign-in with another account: below the sign-in form'],
  [registrationApp, 'A registration form of its own: “Register” in the sign-in sheet'],
  [bookingApp, 'Appointments: the lounge chair, which one tries in the workshop'],
  [restockMailApp, 'Back in stock, by e-mail: a variant that is sold out'],
  [restockWhatsAppApp, 'Back in stock, by WhatsApp: a product with sold-out sizes'],
  [stockApp, 'Stock by place: every product page'],
  [sizeChartApp, 'Size chart in tables: clothes'],
  [sizePageApp, 'Size chart from the web page: clothes'],
  [swatchApp, 'Products as each other’s colors and patterns: the cushions'],
  [offerApp, 'Make an offer: every product page'],
  [bundlesApp, 'Bundles: the page of the bud vases'],
  [popUpApp, 'Pop-up card: soon after the start'],
  [zipApp, 'Zip checker: at the start'],
  ...chatApps.map((each): [Integration, string] => [
    each,
    `Chat by ${each.app_code}: the home screen, which shows the first one`,
  ]),
  ...analyticsApps.map((service): [Integration, string] => [
    service,
    `Analytics by ${service.app_code}: the page /demo/analytics`,
  ]),
];
