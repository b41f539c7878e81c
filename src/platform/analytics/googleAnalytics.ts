import { getAnalytics, logEvent, setUserId } from '@react-native-firebase/analytics';
import type { AnalyticsService } from './types';

/** Belongs to the Firebase project that the app was built with, so it needs no key. */
export const googleAnalytics = (): AnalyticsService => ({
  start: () => {},
  setUserId: (id) => setUserId(getAnalytics(), id ?? null),
  log: (event, properties) => logEvent(getAnalytics(), event, properties),
});
