import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';
import type { AnalyticsService } from './types';

/** The service takes texts and numbers; anything else becomes a text, and what is missing stays out. */
const parametersOf = (properties: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(properties).flatMap(([name, value]) => {
      if (value === null || value === undefined) return [];
      const isPlain = typeof value === 'string' || typeof value === 'number';
      return [[name, isPlain ? value : JSON.stringify(value)]];
    }),
  );

export const facebook = (): AnalyticsService => ({
  start: () => Settings.initializeSDK(),
  setUserId: (id) => AppEventsLogger.setUserID(id ?? null),
  log(event, properties) {
    if (event === 'Purchased') {
      const { amount, currency, ...others } = properties;
      AppEventsLogger.logPurchase(Number(amount), String(currency), parametersOf(others));
      return;
    }
    // Its standard events have one name in the package and another at the service.
    const standard: Record<string, string | undefined> = { ...AppEventsLogger.AppEvents };
    const parameters = parametersOf(properties);
    const name = standard[event] ?? event;
    if (Object.keys(parameters).length > 0) AppEventsLogger.logEvent(name, 1, parameters);
    else AppEventsLogger.logEvent(name, 1);
  },
});

/** The service keeps the answer until it is told another one. */
export async function allowAdvertiserTracking(isAllowed: boolean) {
  await Settings.setAdvertiserTrackingEnabled(isAllowed);
  Settings.setAdvertiserIDCollectionEnabled(isAllowed);
}
