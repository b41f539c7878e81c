import { Mixpanel } from 'mixpanel-react-native';
import type { AnalyticsService } from './types';

export function mixpanel(): AnalyticsService {
  let client: Mixpanel | undefined; // there is none without a key
  return {
    async start(key) {
      if (!key) return;
      client = new Mixpanel(key, true);
      await client.init();
    },
    setUserId: (id) => (id ? client?.identify(id) : client?.reset()),
    log: (event, properties) => client?.track(event, properties),
  };
}
