import demoapp from './demoapp.json';
import integrations from './integrations.json';
import storefront from './storefront.json';
import zudovod_analytics from './zudovod_analytics.json';
import zudovod_notif from './zudovod_notif.json';

/** Texts of what opens later. */
export const lateTexts = {
  demoapp,
  integrations,
  storefront,
  zudovod_analytics,
  zudovod_notif,
};
