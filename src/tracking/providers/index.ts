import { analytics } from '@/platform/analytics';
import type { Integration } from '@/services/integrations/integrationsQueryService';
import { getAppStoreInfo } from '@/services/shop/shopInfoApi';
import { textOf } from '@/utils/records';
import type { TrackingProvider } from '../payloads';
import { AmplitudeProvider } from './AmplitudeProvider';
import { AppsFlyerProvider } from './AppsFlyerProvider';
import { FacebookProvider } from './FacebookProvider';
import { GoogleAnalyticsProvider } from './GoogleAnalyticsProvider';
import { KlaviyoProvider } from './KlaviyoProvider';
import { MixpanelProvider } from './MixpanelProvider';
import { UxCamProvider } from './UxCamProvider';

const findAppleId = async () => String((await getAppStoreInfo())[0]?.trackId ?? '');

type Keys = NonNullable<Integration['config_key']>;

/** By the code of the outside app; each finds its key under a name of its own. */
const providers: Record<string, ((keys: Keys) => TrackingProvider) | undefined> = {
  amplitude: (keys) => new AmplitudeProvider(analytics.amplitude, textOf(keys.api_token)),
  appsflyer: (keys) =>
    new AppsFlyerProvider(() => analytics.appsflyer(findAppleId), textOf(keys.devkey)),
  facebook_ad: () => new FacebookProvider(analytics.facebook_ad),
  ga_fb: () => new GoogleAnalyticsProvider(analytics.ga_fb),
  klaviyo: (keys) => new KlaviyoProvider(textOf(keys.public_key)),
  mixpanel: (keys) => new MixpanelProvider(analytics.mixpanel, textOf(keys.project_token)),
  uxcam: (keys) => new UxCamProvider(analytics.uxcam, textOf(keys.api_key)),
};

/** Starts the service of an outside app, if the app knows it. */
export const startProvider = ({ app_code, config_key = {} }: Integration) =>
  Object.hasOwn(providers, app_code) ? providers[app_code]?.(config_key) : undefined;
