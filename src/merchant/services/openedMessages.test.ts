import { act, renderHook } from '@testing-library/react-native';
import { push } from '@/platform/push';
import { becomeMerchant } from '@/testing/demoMerchant';
import { useDemoShop } from '@/testing/demoShop';
import { hosts } from '../../../demo/hosts';
import { useOpenedMessages } from './useOpenedMessages';

useDemoShop({ started: false });

/** What the phone hands over to whoever listens next. */
let mockOpened: object | null;
jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => {},
  getLastNotificationResponse: () => mockOpened,
  clearLastNotificationResponse: () => (mockOpened = null),
  addNotificationResponseReceivedListener: () => ({ remove: () => {} }),
}));

test.each([
  ['the same shop', hosts.shop, 1],
  ['another shop', hosts.garden, 0],
])('a message opened beside a shop’s figures leads on in %s', (_case, next, times) => {
  becomeMerchant(hosts.shop);
  renderHook(useOpenedMessages);
  const request = { identifier: next, trigger: null, content: { data: {} } };
  mockOpened = { notification: { request, date: 0 } };
  act(() => void becomeMerchant(next));
  const follow = jest.fn();
  push.onOpening(follow);
  expect(follow).toHaveBeenCalledTimes(times);
});
