import { CONFIG } from '@/config/config';
import type { AnalyticsService } from './types';

/** Only builds with an app at Facebook hold its package, which would end the others. */
async function loadFacebook() {
  if (!CONFIG.FACEBOOK_APP_ID) throw new Error('This build has no app at Facebook.');
  return import('./facebook');
}

/** The outside analytics services. The code of each is loaded when a shop uses it, and a browser has none of it. */
export const analytics = {
  amplitude: async () => (await import('./amplitude')).amplitude(),
  /** Quenlo's own project, for what merchants do in the preview app. */
  preview: async () => (await import('./amplitude')).previewAmplitude(),
  /** Takes the number under which Apple's store lists the app; asked for on iPhones alone. */
  appsflyer: async (findAppleId: () => Promise<string>) =>
    (await import('./appsFlyer')).appsFlyerService(findAppleId),
  facebook_ad: async () => (await loadFacebook()).facebook(),
  ga_fb: async () => (await import('./googleAnalytics')).googleAnalytics(),
  mixpanel: async () => (await import('./mixpanel')).mixpanel(),
  uxcam: async () => (await import('./uxCam')).uxCam(),
} satisfies Record<string, (findAppleId: () => Promise<string>) => Promise<AnalyticsService>>;

/** Whether Facebook's service may tell which advertisement brought the shopper. */
export const allowAdvertiserTracking = async (isAllowed: boolean) =>
  (await loadFacebook()).allowAdvertiserTracking(isAllowed);
