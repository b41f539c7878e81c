import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

export interface RouteOptions extends Pick<
  NativeStackNavigationOptions,
  | 'animation'
  | 'animationDuration'
  | 'animationTypeForReplace'
  | 'gestureDirection'
  | 'gestureEnabled'
> {
  /** A text or its key. */
  title?: string;
  /** False for screens that draw their header themselves, or have none. */
  headerShown?: boolean;
  headerTransparent?: boolean;
}

export interface RouteEntry {
  name: string;
  options?: RouteOptions;
  /** Its screens are still to be built: it is not registered, and whoever goes there is told so. */
  later?: true;
}

export interface RouteGroup {
  screens: RouteEntry[];
}

const ownHeader: RouteOptions = { headerShown: false };
const upwards: RouteOptions = { gestureDirection: 'vertical' };
/** Rises like a sheet. On an iPhone a modal of the system's would cover the app's own sheets and toasts. */
const rising: RouteOptions = { animation: 'slide_from_bottom' };

/** The routes of the root stack. `navigators/rootScreens` knows the screen of each. */
export const CommonScreenStack: RouteGroup = {
  screens: [
    { name: 'PreviewNavigator', options: { ...ownHeader, animationTypeForReplace: 'pop' } },
    { name: 'DrawerNavigator', options: { ...ownHeader, gestureEnabled: false } },
    { name: 'LoyaltyNavigator', options: ownHeader, later: true },
    {
      name: 'LoyaltyBaseEarningScreen',
      options: { title: 'integrations:earn_point' },
      later: true,
    },
    { name: 'CartNavigator', options: { title: 'cart_checkout:pagename', headerShown: false } },
    {
      name: 'CheckoutScreen',
      options: { title: 'cart_checkout:pagename_checkout', headerShown: false },
    },
    {
      name: 'ProductsScreen',
      options: { title: 'product:pagename_product_list', headerShown: false },
    },
    { name: 'CustomHTMLScreen' },
    { name: 'ProductDetailScreen', options: ownHeader },
    {
      name: 'CollectionScreen',
      options: { title: 'product:pagename_collection_list' },
    },
    {
      name: 'CollectionViewAllScreen',
      options: { title: 'product:pagename_collection_list' },
    },
    { name: 'SplashScreen', options: ownHeader },
    { name: 'CameraScreen', options: { headerTransparent: true }, later: true },
    {
      name: 'SearchProductScreen',
      options: { animation: 'fade', animationDuration: 200 },
      later: true,
    },
    {
      name: 'CameraSearchScreen',
      options: { ...ownHeader, animation: 'slide_from_bottom' },
      later: true,
    },
    {
      name: 'CameraSearchResultScreen',
      options: { ...ownHeader, animation: 'none' },
      later: true,
    },
    { name: 'BlogPostDetailScreen', options: { title: 'home:post_detail' } },
    { name: 'BlogPostViewAllScreen' },
    { name: 'AccountScreen', options: ownHeader, later: true },
    { name: 'ShopifyChatScreen', options: upwards, later: true },
    { name: 'ProductDetailBookingModalScreen', options: upwards, later: true },
    { name: 'BusinessScreen', options: { title: 'Business' } },
    { name: 'NotificationScreen', options: { title: 'navigation:notifications' }, later: true },
    { name: 'TidioChatScreen', options: upwards, later: true },
    { name: 'GorgiasScreen', options: upwards, later: true },
    { name: 'RepAIChatScreen', options: upwards, later: true },
    {
      name: 'WishlistScreen',
      options: { title: 'zudovod_design:navigate_to_wishlist' },
    },
    { name: 'BackInStockScreen', later: true },
    { name: 'WebviewDeepLink' },
    { name: 'WebviewScreen', options: ownHeader },
    { name: 'SingleShoppableScreen' },
    { name: 'ShoppableVideoSliderScreen', options: ownHeader },
    { name: 'CrispChatScreen', options: { ...rising, ...ownHeader }, later: true },
    { name: 'MakeAnOfferScreen', options: { ...rising, ...ownHeader }, later: true },
    { name: 'ExternalLinkScreen' },
    {
      name: 'AIConciergeChatScreen',
      options: { ...rising, gestureEnabled: false },
      later: true,
    },
  ],
};

export const ReviewsScreenStack: RouteGroup = {
  screens: [
    { name: 'RatingAndReviewScreen', options: { title: 'Ratings and reviews' }, later: true },
    {
      name: 'CreateReviewScreen',
      options: { title: 'Create Review', headerShown: false },
      later: true,
    },
  ],
};

export const CustomSettingScreenStack: RouteGroup = {
  screens: [
    { name: 'SettingMenuScreen', options: { title: 'account:settings' } },
    { name: 'SettingLanguageScreen', options: { title: 'account:language' } },
    { name: 'AppUpdateScreen', options: { title: 'account:app_updates' } },
    { name: 'CurrencySettingScreen', options: { title: 'account:currency' } },
  ],
};

export const MainStacksApp = [CommonScreenStack, ReviewsScreenStack, CustomSettingScreenStack];

/** Tabs whose screen stands inside another route elsewhere. */
const INSIDE: Record<string, string | undefined> = {
  ProfileScreen: 'AccountScreen',
  OrderListScreen: 'AccountScreen',
};

const laterRoutes = new Set(
  MainStacksApp.flatMap(({ screens }) => screens)
    .filter((route) => route.later)
    .map((route) => route.name),
);

export const isLater = (name: string) => laterRoutes.has(INSIDE[name] ?? name);
