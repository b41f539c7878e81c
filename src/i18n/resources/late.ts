import type demoapp from './demoapp.json';
import integrations from './integrations.json';
import storefront from './storefront.json';
import type zudovod_analytics from './zudovod_analytics.json';
import zudovod_notif from './zudovod_notif.json';

interface MerchantTexts {
  demoapp: typeof demoapp;
  zudovod_analytics: typeof zudovod_analytics;
}
/** The build of a merchant's own app, which names its shop, has nothing that shows these. */
const merchantTexts = (
  process.env.EXPO_PUBLIC_SHOPIFY_DOMAIN && process.env.EXPO_PUBLIC_DEMO !== '1'
    ? { demoapp: {}, zudovod_analytics: {} }
    : {
        demoapp: require('./demoapp.json'),
        zudovod_analytics: require('./zudovod_analytics.json'),
      }
) as MerchantTexts;

/** Texts of what opens later. */
export const lateTexts = { ...merchantTexts, integrations, storefront, zudovod_notif };
