import { createInstance } from '@amplitude/analytics-react-native';
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { AnalyticsService } from './types';

/** What the package kept from earlier runs; its keys all hold these letters. */
async function forgetEarlierRuns() {
  const keys = (await AsyncStorage.getAllKeys()).filter((key) => key.includes('AMP'));
  if (keys.length > 0) await AsyncStorage.multiRemove(keys);
}

export function amplitude(): AnalyticsService {
  const client = createInstance();
  return {
    async start(key) {
      await forgetEarlierRuns();
      if (key) client.init(key); // not awaited: the package keeps what comes before it is ready
    },
    // without a new number for the phone, all that follows a sign-out would count as the customer's
    setUserId: (id) => (id ? client.setUserId(id) : client.reset()),
    log: (event, properties) => {
      // the package itself looks later whose it is: a sign-out would count as that of who comes next
      const device_id = client.getDeviceId();
      const owner = device_id ? { device_id, user_id: client.getUserId() } : undefined;
      return client.track(event, properties, owner).promise;
    },
    stop: () => client.setOptOut(true),
  };
}

export function previewAmplitude(): AnalyticsService {
  const client = createInstance();
  return {
    start: (key) => void client.init(key, '', { instanceName: 'preview' }),
    setUserId: (id) => client.setUserId(id),
    log: (event, properties) => client.track(event, properties).promise,
  };
}
