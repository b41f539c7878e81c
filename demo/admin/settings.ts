import { shopNow } from '../shopNow';
import { kept } from '../state';

const item = (key: string, title: string, is_enabled = 0, guideline_url = '') => ({
  key,
  title,
  is_enabled,
  guideline_url,
});

const atFirst = () => [
  item('download_popup', 'Download popup', 1),
  item('out_of_stock_hiding', 'Out-of-stock hiding', 0, 'https://quenlo.test/help/stock'),
  item('out_of_stock_variant_hiding', 'Out-of-stock variants'),
  item('in_app_wishlist', 'Wishlist', 1),
  item('multi_language', 'Languages', 1),
  item('app_review_popup', 'Review popup', 1),
  item('promo_code', 'Promo codes', 1),
  item('satisfaction_feedback', 'Feedback', 1),
  item('white_labeled_app', 'White label'),
  item('inactive_mode', 'Inactive mode'),
  item('search_by_voice', 'Search by voice', 1),
];

/** The app's switches, of each shop its own. */
export const settings = () => kept(`settings:${shopNow()}`, atFirst);
