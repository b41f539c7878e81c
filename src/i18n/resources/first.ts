import account from './account.json';
import block from './block.json';
import cart_checkout from './cart_checkout.json';
import common from './common.json';
import home from './home.json';
import navigation from './navigation.json';
import notifications from './notifications.json';
import product from './product.json';
import search_filter from './search_filter.json';
import wishlist from './wishlist.json';
import zudovod_design from './zudovod_design.json';

/** Texts that a first screen may show. */
export const firstTexts = {
  account,
  block,
  cart_checkout,
  common,
  home,
  navigation,
  notifications,
  product,
  search_filter,
  wishlist,
  zudovod_design,
};
