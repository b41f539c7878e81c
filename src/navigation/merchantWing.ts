import type { RootRoute } from '@/routing/routeParams';
import { lazyScreen, type ScreenEntry } from './navigators/lazyScreen';

/** The routes that a merchant's own app lacks. */
export type MerchantRoute = Extract<RootRoute, 'PreviewNavigator' | 'SplashScreen'>;

/**
 * The one door to the merchant's wing: what the preview app has beside the shop. The build of a merchant's
 * own app names its shop, and the bundler then leaves out everything behind this door.
 */
const wing = process.env.EXPO_PUBLIC_SHOPIFY_DOMAIN
  ? undefined
  : {
      screens: {
        PreviewNavigator: {
          Screen: lazyScreen(async () => (await import('@/merchant/access/ChooseShop')).ChooseShop),
        },
        SplashScreen: {
          Screen: lazyScreen(
            async () => (await import('@/merchant/access/SplashScreen')).SplashScreen,
          ),
        },
      } satisfies Record<MerchantRoute, ScreenEntry>,
      modals: {
        UpgradeAppDesignModal: async () =>
          (await import('@/merchant/access/UpgradeAppDesignModal')).UpgradeAppDesignModal,
      },
    };

export const merchantScreens = wing?.screens;
export const merchantModals = wing?.modals;
