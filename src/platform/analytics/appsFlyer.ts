import { Platform } from 'react-native';
import appsFlyer from 'react-native-appsflyer';
import type { AnalyticsService } from './types';

/** It stays stopped until it hears otherwise, also after a restart. Without a listener it writes to the console. */
const stop = (isStopped: boolean) => appsFlyer.stop(isStopped, () => {});

export const appsFlyerService = (findAppleId: () => Promise<string>): AnalyticsService => ({
  async start(devKey) {
    stop(!devKey);
    if (!devKey) return;
    await appsFlyer.initSdk({
      devKey,
      appId: Platform.OS === 'ios' ? await findAppleId() : undefined,
      isDebug: true,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
      manualStart: true,
    });
    appsFlyer.startSdk();
  },
  setUserId: (id) => id && appsFlyer.setCustomerUserId(id),
  log: (event, properties) => appsFlyer.logEvent(event, properties),
  stop: () => stop(true),
});
