import type { RouteName } from './routeParams';

export interface BottomTab {
  /** The tab's route. */
  screen: RouteName;
  /** A text or its key. */
  title: string;
  icon: string;
  /** False for screens that draw their header themselves. */
  headerShown?: boolean;
  /** The page word of design links that name this tab. */
  page: string;
}

/** The built-in tabs by the keys that the merchant's bottom bar lists. */
export const BottomTabList: Record<string, BottomTab | undefined> = {
  home: {
    screen: 'HomeScreen',
    title: 'zudovod_design:navigate_to_home',
    icon: 'home',
    page: 'home',
  },
  wishlist: {
    screen: 'WishlistScreen',
    title: 'zudovod_design:navigate_to_wishlist',
    icon: 'wishlist',
    page: 'wishlist',
  },
  search: {
    screen: 'SearchProductScreen',
    title: 'zudovod_design:navigate_to_search',
    icon: 'search',
    headerShown: false,
    page: 'search',
  },
  notification: {
    screen: 'NotificationScreen',
    title: 'navigation:notifications',
    icon: 'notification',
    page: 'notifications',
  },
  account: {
    screen: 'ProfileScreen',
    title: 'zudovod_design:navigate_to_account',
    icon: 'account',
    headerShown: false,
    page: 'account',
  },
  cart: {
    screen: 'CartNavigator',
    title: 'zudovod_design:navigate_to_cart',
    icon: 'cart',
    headerShown: false,
    page: 'cart',
  },
  orders: {
    screen: 'OrderListScreen',
    title: 'zudovod_design:navigate_to_orders',
    icon: 'orders',
    page: 'orders',
  },
  loyalty: {
    screen: 'LoyaltyNavigator',
    title: 'zudovod_design:navigate_to_loyalty',
    icon: 'loyalty',
    headerShown: false,
    page: 'loyalty',
  },
  collection: {
    screen: 'CollectionScreen',
    title: 'zudovod_design:navigate_to_collection_list',
    icon: 'collection',
    page: 'collections',
  },
  products: {
    screen: 'ProductsScreen',
    title: 'product:pagename_product_list',
    icon: 'grid',
    headerShown: false,
    page: 'products',
  },
};
