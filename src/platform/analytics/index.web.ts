import axios from 'axios';
import { toDemo } from '../demo';
import type { allowAdvertiserTracking as allow, analytics as phone } from './index';
import type { AnalyticsService } from './types';

/** The services know phones alone. The demo writes down what a phone would have told them. */
async function recorder(name: string): Promise<AnalyticsService> {
  let sent: Promise<unknown> = Promise.resolve();
  const send = (call: string, record: object) => {
    if (process.env.EXPO_PUBLIC_DEMO !== '1') return;
    const address = toDemo(`https://analytics.quenlo.test/${name}/${call}`);
    sent = sent.then(() => axios.post(address, record)).catch(() => {});
  };
  return {
    start: () => send('start', {}),
    setUserId: (id) => send('user', { id }),
    log: (event, properties) => send('event', { event, properties }),
    stop: () => send('stop', {}),
  };
}

export const analytics: typeof phone = {
  amplitude: () => recorder('amplitude'),
  preview: () => recorder('preview'),
  appsflyer: () => recorder('appsflyer'),
  facebook_ad: () => recorder('facebook_ad'),
  ga_fb: () => recorder('ga_fb'),
  mixpanel: () => recorder('mixpanel'),
  uxcam: () => recorder('uxcam'),
};

export const allowAdvertiserTracking: typeof allow = async () => {};
