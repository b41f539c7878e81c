import { lazyScreen, type ScreenEntry } from '@/components/screen/lazyScreen';
import type { MerchantRoute } from '@/routing/side';
import { lazyComponent } from '@/utils/lazyComponent';

/**
 * The one door to the merchant's wing: what the preview app has beside the shop. The build of a merchant's
 * own app names its shop, and the bundler then leaves out everything behind this door.
 */
const wing = process.env.EXPO_PUBLIC_SHOPIFY_DOMAIN
  ? undefined
  : {
      screens: {
        PreviewNavigator: {
          Screen: lazyScreen(() => import('@/merchant/shell/PreviewNavigator'), 'PreviewNavigator'),
        },
        SplashScreen: {
          Screen: lazyScreen(() => import('@/merchant/access/SplashScreen'), 'SplashScreen'),
        },
        CameraScreen: {
          Screen: lazyScreen(() => import('@/merchant/access/CameraScreen'), 'CameraScreen'),
        },
        CrispChatScreen: {
          Screen: lazyScreen(() => import('@/merchant/frame/CrispChatScreen'), 'CrispChatScreen'),
        },
      } satisfies Record<MerchantRoute, ScreenEntry>,
      modals: {
        UpgradeAppDesignModal: async () =>
          (await import('@/merchant/access/UpgradeAppDesignModal')).UpgradeAppDesignModal,
        PreviewLoginSheet: async () =>
          (await import('@/merchant/access/PreviewLoginSheet')).PreviewLoginSheet,
        SWITCH_NAVIGATION_SCREEN_MODAL: async () =>
          (await import('@/merchant/design/navigation/SwitchNavigationScreenSheet'))
            .SwitchNavigationScreenSheet,
        DISCARD_CHANGES_MODAL: async () =>
          (await import('@/merchant/design/DiscardChangesModal')).DiscardChangesModal,
      },
      DraftControl: lazyComponent(async () => ({
        default: (await import('@/merchant/design/preview/AssistiveTouchPreview'))
          .AssistiveTouchPreview,
      })),
      ExitControl: lazyComponent(async () => ({
        default: (await import('@/merchant/design/preview/ExitControl')).ExitControl,
      })),
    };

export const merchantScreens = wing?.screens;
export const merchantModals = wing?.modals;
/** Lies over the shop while it shows a merchant's unsaved changes. */
export const DraftControl = wing?.DraftControl;
/** Lies over a shop without a side menu, where merchants would find no way out. */
export const ExitControl = wing?.ExitControl;
