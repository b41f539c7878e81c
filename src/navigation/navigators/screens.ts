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
    Screen: lazyScreen(
      async () => (await import('@/screens/collection/CollectionScreen')).CollectionScreen,
    ),
  },
  CollectionViewAllScreen: {
    Header: CollectionHeader,
    Screen: lazyScreen(
      async () =>
        (await import('@/screens/collection/CollectionViewAllScreen')).CollectionViewAllScreen,
    ),
  },
  CartNavigator: {
    Screen: lazyScreen(async () => (await import('./CartNavigator')).CartNavigator),
  },
  AccountScreen: {
    Screen: lazyScreen(async () => (await import('./AccountScreen')).AccountScreen),
  },
  LoyaltyNavigator: {
    Screen: lazyScreen(async () => (await import('./LoyaltyNavigator')).LoyaltyNavigator),
  },
  LoyaltyBaseEarningScreen: {
    Screen: lazyScreen(
      async () =>
        (await import('@/screens/loyalty/earning/LoyaltyBaseEarningScreen'))
          .LoyaltyBaseEarningScreen,
    ),
  },
  CheckoutScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/cart/checkout/CheckoutScreen')).CheckoutScreen,
    ),
  },
  ProductDetailScreen: { Screen: lazyScreen(loadProductDetailScreen) },
  ProductsScreen: { Screen: lazyScreen(loadProductsScreen) },
  SearchProductScreen: {
    Screen: lazyScreen(
      async () =>
        (await import('@/screens/searchProduct/SearchProductScreenProvider'))
          .SearchProductScreenProvider,
    ),
  },
  CameraSearchScreen: {
    Screen: lazyScreen(
      async () =>
        (await import('@/screens/searchProduct/camera/CameraSearchScreen')).CameraSearchScreen,
    ),
  },
  CameraSearchResultScreen: {
    Screen: lazyScreen(
      async () =>
        (await import('@/screens/searchProduct/camera/CameraSearchResultScreen'))
          .CameraSearchResultScreen,
    ),
  },
  ProductDetailBookingModalScreen: {
    Screen: lazyScreen(
      async () =>
        (await import('@/components/integrations/booking/ProductDetailBookingModal'))
          .ProductDetailBookingModal,
    ),
  },
  BackInStockScreen: {
    Screen: lazyScreen(
      async () =>
        (await import('@/components/integrations/backInStock/BackInStockScreen')).BackInStockScreen,
    ),
  },
  SingleShoppableScreen: { Screen: lazyScreen(loadSingleShoppableScreen) },
  ShoppableVideoSliderScreen: {
    Screen: lazyScreen(
      async () =>
        (await import('@/screens/shoppableVideo/ShoppableVideoSliderScreen'))
          .ShoppableVideoSliderScreen,
    ),
  },
  BlogPostDetailScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/blog/BlogPostDetailScreen')).BlogPostDetailScreen,
    ),
  },
  BlogPostViewAllScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/blog/BlogPostViewAllScreen')).BlogPostViewAllScreen,
    ),
  },
  NotificationScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/notification/NotificationScreen')).NotificationScreen,
    ),
  },
  WishlistScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/wishlist/WishlistScreen')).WishlistScreen,
    ),
  },
  RatingAndReviewScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/review/RatingAndReviewScreen')).RatingAndReviewScreen,
    ),
  },
  CreateReviewScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/review/CreateReviewScreen')).CreateReviewScreen,
    ),
  },
  AIConciergeChatScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/aiConcierge/AIConciergeChat')).AIConciergeChat,
    ),
  },
  ShopifyChatScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/chat/ShopifyChatScreen')).ShopifyChatScreen,
    ),
  },
  TidioChatScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/chat/TidioChatScreen')).TidioChatScreen,
    ),
  },
  GorgiasScreen: {
    Screen: lazyScreen(async () => (await import('@/screens/chat/GorgiasScreen')).GorgiasScreen),
  },
  RepAIChatScreen: {
    Screen: lazyScreen(async () => (await import('@/screens/chat/RepAIChat')).RepAIChat),
  },
  MakeAnOfferScreen: {
    Screen: lazyScreen(
      async () =>
        (await import('@/components/integrations/offer/MakeAnOfferScreen')).MakeAnOfferScreen,
    ),
  },
  BusinessScreen: {
    Screen: lazyScreen(async () => (await import('../web/BusinessScreen')).BusinessScreen),
  },
  CustomHTMLScreen: {
    Screen: lazyScreen(async () => (await import('../web/CustomHTMLScreen')).CustomHTMLScreen),
  },
  ExternalLinkScreen: {
    Screen: lazyScreen(async () => (await import('../web/ExternalLinkScreen')).ExternalLinkScreen),
  },
  WebviewDeepLink: {
    Screen: lazyScreen(async () => (await import('../web/WebviewDeepLink')).WebviewDeepLink),
  },
  WebviewScreen: {
    Screen: lazyScreen(async () => (await import('../web/WebviewScreen')).WebviewScreen),
  },
  SettingMenuScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/account/settings/SettingMenuScreen')).SettingMenuScreen,
    ),
  },
  SettingLanguageScreen: {
    Screen: lazyScreen(
      async () =>
        (await import('@/screens/account/settings/SettingLanguageScreen')).SettingLanguageScreen,
    ),
  },
  AppUpdateScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/account/settings/AppUpdateScreen')).AppUpdateScreen,
    ),
  },
  CurrencySettingScreen: {
    Screen: lazyScreen(
      async () =>
        (await import('@/screens/account/settings/SettingCurrencyScreen')).SettingCurrencyScreen,
    ),
  },
} satisfies Record<
  'HomeScreen' | Exclude<RootRoute, 'DrawerNavigator' | MerchantRoute>,
  ScreenEntry
>;

/** What else can stand in a tab of its own, though it belongs to a family's navigator. */
const tabScreens = {
  ProfileScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/account/profile/ProfileScreen')).ProfileScreen,
    ),
  },
  OrderListScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/account/orders/OrderListScreen')).OrderListScreen,
    ),
  },
} satisfies Partial<Record<RouteName, ScreenEntry>>;

/** The screen of each route, for the root stack, the tabs and the side menu alike. */
export const screens: Partial<Record<RouteName, ScreenEntry>> = {
  ...shopScreens,
  ...tabScreens,
  ...merchantScreens,
};
