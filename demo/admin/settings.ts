import { plugins } from '../data/shop';
import { shopNow } from '../shopNow';
import { kept } from '../state';
import type { Topic } from './help';

/** A switch of the app's is at first as the shop's record has it. */
const item = (key: string, title: string, help?: Topic) => ({
  key,
  title,
  is_enabled: plugins.find((plugin) => plugin.key === key)?.status ?? 1,
  help,
});

const atFirst = () => [
  item('download_popup', 'Download popup'),
  item('out_of_stock_hiding', 'Out-of-stock hiding', 'stock'),
  item('out_of_stock_variant_hiding', 'Out-of-stock variants'),
  item('in_app_wishlist', 'Wishlist'),
  item('multi_language', 'Languages'),
  item('app_review_popup', 'Review popup'),
  item('promo_code', 'Promo codes'),
  item('satisfaction_feedback', 'Feedback'),
  item('white_labeled_app', 'White label'),
  { ...item('inactive_mode', 'Inactive mode'), is_enabled: 0 },
  item('search_by_voice', 'Search by voice'),
];

/** The app's switches, of each shop its own. */
export const settings = () => kept(`settings:${shopNow()}`, atFirst);

/** What shoppers get of them. "Inactive mode" is left out: it would shut the demo. */
export const pluginsNow = () =>
  plugins.map((plugin) => {
    const setting = settings().find(({ key }) => key === plugin.key);
    return { ...plugin, status: setting?.is_enabled ?? plugin.status };
  });
