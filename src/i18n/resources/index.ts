import account from './account.json';
import block from './block.json';
import cart_checkout from './cart_checkout.json';
import common from './common.json';
import demoapp from './demoapp.json';
import home from './home.json';
import integrations from './integrations.json';
import navigation from './navigation.json';
import notifications from './notifications.json';
import product from './product.json';
import search_filter from './search_filter.json';
import storefront from './storefront.json';
import wishlist from './wishlist.json';
import zudovod_analytics from './zudovod_analytics.json';
import zudovod_design from './zudovod_design.json';
import zudovod_notif from './zudovod_notif.json';

/**
 * The English texts, there from the first frame on. They also stand in for whatever a translation
 * lacks. The empty ones name content that each merchant writes for their own shop.
 */
export const englishResources = {
  storefront,
  demoapp,
  zudovod_analytics,
  zudovod_design,
  zudovod_notif,
  common,
  home,
  block,
  navigation,
  product,
  search_filter,
  integrations,
  wishlist,
  account,
  cart_checkout,
  notifications,
};
