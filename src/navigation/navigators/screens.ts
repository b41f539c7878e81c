import type { RootRoute, RouteName } from '@/routing/routeParams';
import type { MerchantRoute } from '@/routing/side';
import { CollectionHeader } from '@/screens/collection/CollectionHeader';
import { HomeScreen } from '@/screens/home/HomeScreen';
import { loadProductDetailScreen } from '@/screens/productDetail/loadProductDetailScreen';
import { loadProductsScreen } from '@/screens/products/loadProductsScreen';
import { loadSingleShoppableScreen } from '@/screens/shoppableVideo/loadSingleShoppableScreen';
import { merchantScreens } from '../merchantWing';
import { lazyScreen, type ScreenEntry } from '@/components/screen/lazyScreen';

/** What people see first comes with the app; the code of all others is fetched when they open. */
const shopScreens = {
  HomeScreen: { Screen: HomeScreen },
  CollectionScreen: {
    Header: CollectionHeader,
    Screen: lazyScreen(() => import('@/screens/collection/CollectionScreen'), 'CollectionScreen'),
  },
  CollectionViewAllScreen: {
    Header: CollectionHeader,
    Screen: lazyScreen(
      () => import('@/screens/collection/CollectionViewAllScreen'),
      'CollectionViewAllScreen',
    ),
  },
  CartNavigator: {
    Screen: lazyScreen(() => import('./CartNavigator'), 'CartNavigator'),
  },
  AccountScreen: {
    Screen: lazyScreen(() => import('./AccountScreen'), 'AccountScreen'),
  },
  LoyaltyNavigator: {
    Screen: lazyScreen(() => import('./LoyaltyNavigator'), 'LoyaltyNavigator'),
  },
  LoyaltyBaseEarningScreen: {
    Screen: lazyScreen(
      () => import('@/screens/loyalty/earning/LoyaltyBaseEarningScreen'),
      'LoyaltyBaseEarningScreen',
    ),
  },
  CheckoutScreen: {
    Screen: lazyScreen(() => import('@/screens/cart/checkout/CheckoutScreen'), 'CheckoutScreen'),
  },
  ProductDetailScreen: { Screen: lazyScreen(loadProductDetailScreen) },
  ProductsScreen: { Screen: lazyScreen(loadProductsScreen) },
  SearchProductScreen: {
    Screen: lazyScreen(
      () => import('@/screens/searchProduct/SearchProductScreenProvider'),
      'SearchProductScreenProvider',
    ),
  },
  CameraSearchScreen: {
    Screen: lazyScreen(
      () => import('@/screens/searchProduct/camera/CameraSearchScreen'),
      'CameraSearchScreen',
    ),
  },
  CameraSearchResultScreen: {
    Screen: lazyScreen(
      () => import('@/screens/searchProduct/camera/CameraSearchResultScreen'),
      'CameraSearchResultScreen',
    ),
  },
  ProductDetailBookingModalScreen: {
    Screen: lazyScreen(
      () => import('@/components/integrations/booking/ProductDetailBookingModal'),
      'ProductDetailBookingModal',
    ),
  },
  BackInStockScreen: {
    Screen: lazyScreen(
      () => import('@/components/integrations/backInStock/BackInStockScreen'),
      'BackInStockScreen',
    ),
  },
  SingleShoppableScreen: { Screen: lazyScreen(loadSingleShoppableScreen) },
  ShoppableVideoSliderScreen: {
    Screen: lazyScreen(
      () => import('@/screens/shoppableVideo/ShoppableVideoSliderScreen'),
      'ShoppableVideoSliderScreen',
    ),
  },
  BlogPostDetailScreen: {
    Screen: lazyScreen(() => import('@/screens/blog/BlogPostDetailScreen'), 'BlogPostDetailScreen'),
  },
  BlogPostViewAllScreen: {
    Screen: lazyScreen(
      () => import('@/screens/blog/BlogPostViewAllScreen'),
      'BlogPostViewAllScreen',
    ),
  },
  NotificationScreen: {
    Screen: lazyScreen(
      () => import('@/screens/notification/NotificationScreen'),
      'NotificationScreen',
    ),
  },
  WishlistScreen: {
    Screen: lazyScreen(() => import('@/screens/wishlist/WishlistScreen'), 'WishlistScreen'),
  },
  RatingAndReviewScreen: {
    Screen: lazyScreen(
      () => import('@/screens/review/RatingAndReviewScreen'),
      'RatingAndReviewScreen',
    ),
  },
  CreateReviewScreen: {
    Screen: lazyScreen(() => import('@/screens/review/CreateReviewScreen'), 'CreateReviewScreen'),
  },
  AIConciergeChatScreen: {
    Screen: lazyScreen(() => import('@/screens/aiConcierge/AIConciergeChat'), 'AIConciergeChat'),
  },
  ShopifyChatScreen: {
    Screen: lazyScreen(() => import('@/screens/chat/ShopifyChatScreen'), 'ShopifyChatScreen'),
  },
  TidioChatScreen: {
    Screen: lazyScreen(() => import('@/screens/chat/TidioChatScreen'), 'TidioChatScreen'),
  },
  GorgiasScreen: {
    Screen: lazyScreen(() => import('@/screens/chat/GorgiasScreen'), 'GorgiasScreen'),
  },
  RepAIChatScreen: {
    Screen: lazyScreen(() => import('@/screens/chat/RepAIChat'), 'RepAIChat'),
  },
  MakeAnOfferScreen: {
    Screen: lazyScreen(
      () => import('@/components/integrations/offer/MakeAnOfferScreen'),
      'MakeAnOfferScreen',
    ),
  },
  BusinessScreen: {
    Screen: lazyScreen(() => import('../web/BusinessScreen'), 'BusinessScreen'),
  },
  CustomHTMLScreen: {
    Screen: lazyScreen(() => import('../web/CustomHTMLScreen'), 'CustomHTMLScreen'),
  },
  ExternalLinkScreen: {
    Screen: lazyScreen(() => import('../web/ExternalLinkScreen'), 'ExternalLinkScreen'),
  },
  WebviewDeepLink: {
    Screen: lazyScreen(() => import('../web/WebviewDeepLink'), 'WebviewDeepLink'),
  },
  WebviewScreen: {
    Screen: lazyScreen(() => import('../web/WebviewScreen'), 'WebviewScreen'),
  },
  SettingMenuScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/settings/SettingMenuScreen'),
      'SettingMenuScreen',
    ),
  },
  SettingLanguageScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/settings/SettingLanguageScreen'),
      'SettingLanguageScreen',
    ),
  },
  AppUpdateScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/settings/AppUpdateScreen'),
      'AppUpdateScreen',
    ),
  },
  CurrencySettingScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/settings/SettingCurrencyScreen'),
      'SettingCurrencyScreen',
    ),
  },
} satisfies Record<
  'HomeScreen' | Exclude<RootRoute, 'DrawerNavigator' | MerchantRoute>,
  ScreenEntry
>;

/** What else can stand in a tab of its own, though it belongs to a family's navigator. */
const tabScreens = {
  ProfileScreen: {
    Screen: lazyScreen(() => import('@/screens/account/profile/ProfileScreen'), 'ProfileScreen'),
  },
  OrderListScreen: {
    Screen: lazyScreen(() => import('@/screens/account/orders/OrderListScreen'), 'OrderListScreen'),
  },
} satisfies Partial<Record<RouteName, ScreenEntry>>;

/** The screen of each route, for the root stack, the tabs and the side menu alike. */
export const screens: Partial<Record<RouteName, ScreenEntry>> = {
  ...shopScreens,
  ...tabScreens,
  ...merchantScreens,
};
