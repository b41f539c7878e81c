import type { ComponentType } from 'react';
import { CollectionHeader } from '@/screens/collection/CollectionHeader';
import { HomeScreen } from '@/screens/home/HomeScreen';
import { loadProductDetailScreen } from '@/screens/productDetail/loadProductDetailScreen';
import { loadProductsScreen } from '@/screens/products/loadProductsScreen';
import { loadSingleShoppableScreen } from '@/screens/shoppableVideo/loadSingleShoppableScreen';
import { lazyScreen, type LazyScreen } from './lazyScreen';

interface ScreenEntry {
  Screen: LazyScreen;
  /** A header of the screen's own in place of the usual one. */
  Header?: ComponentType;
}

/**
 * The screen of each route, for the root stack, the tabs and the side menu alike. What people see first
 * comes with the app; the code of all others is fetched when they open.
 */
export const screens: Record<string, ScreenEntry | undefined> = {
  HomeScreen: { Screen: HomeScreen },
  PreviewNavigator: {
    Screen: lazyScreen(
      async () => (await import('@/screens/previewApp/access/ChooseShop')).ChooseShop,
    ),
  },
  SplashScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/previewApp/access/SplashScreen')).SplashScreen,
    ),
  },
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
  CheckoutScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/cart/checkout/CheckoutScreen')).CheckoutScreen,
    ),
  },
  ProductDetailScreen: { Screen: lazyScreen(loadProductDetailScreen) },
  ProductsScreen: { Screen: lazyScreen(loadProductsScreen) },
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
  WishlistScreen: {
    Screen: lazyScreen(
      async () => (await import('@/screens/wishlist/WishlistScreen')).WishlistScreen,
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
};
