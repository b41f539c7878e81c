import demoapp from './demoapp.json';
import integrations from './integrations.json';
import storefront from './storefront.json';
import type analytics from './zudovod_analytics.json';
import zudovod_notif from './zudovod_notif.json';

/** The build of a merchant's own app, which names its shop, has nothing that shows these. */
const zudovod_analytics = (
  process.env.EXPO_PUBLIC_SHOPIFY_DOMAIN && process.env.EXPO_PUBLIC_DEMO !== '1'
    ? {}
    : require('./zudovod_analytics.json')
) as typeof analytics;

/** Texts of what opens later. */
export const lateTexts = { demoapp, integrations, storefront, zudovod_analytics, zudovod_notif };
