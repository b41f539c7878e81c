import NiceModal from '@ebay/nice-modal-react';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import { MODAL_IDS } from '@/config/modalIds';
import { queryClient } from '@/services/clients/queryClient';
import { integrationsQueryKey } from '@/services/integrations/integrationsQueryService';
import { loyaltyQueryKeys } from '@/services/loyalty/loyaltyQueryService';
import { useCodePushStore } from '@/services/updates/codePushStore';
import { endOffer } from '@/services/updates/updateFlags';
import { useAppStore } from '@/stores/appStore';
import { useLoyaltyStore } from '@/stores/loyalty';
import { pay } from '@/testing/pay';
import { DailyLoginOffer } from './DailyLoginOffer';

jest.useFakeTimers();
const show = jest.spyOn(NiceModal, 'show').mockResolvedValue(undefined);
const answer = (data: unknown) => ({ data: { status: true, data } });
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
function know(key: readonly unknown[], data: object) {
  queryClient.setQueryData(key, answer(data));
  pass(0); // the cache tells in the next turn
}
const program = (data: object) =>
  know(loyaltyQueryKeys.getLoyaltyDailyLoginData({ customerId }), data);

let customerId = '';
let customers = 0;

/** Starts the app for another customer, who has not checked in today. */
function start() {
  customerId = `gid://shopify/Customer/${(customers += 1)}`;
  const app = { app_code: 'vellmark', category: { type: 'loyalty_reward' } };
  queryClient.setQueryData(integrationsQueryKey.base(), answer([app]));
  const settings = answer({ gamify: { dailyLogin: true } });
  queryClient.setQueryData(loyaltyQueryKeys.getLoyaltyShopData({}), settings);
  know(loyaltyQueryKeys.getLoyaltyCustomerInfo({ customerId }), { type: 'member' });
  program({ streaks: 2 });
  useAppStore.setState({ customer: { id: customerId } as never });
  return render(
    <QueryClientProvider client={queryClient}>
      <DailyLoginOffer />
    </QueryClientProvider>,
  );
}

beforeEach(() => {
  show.mockClear();
  useCodePushStore.setState({ versionUpdate: null });
  useLoyaltyStore.getState().clear();
});
afterEach(() => queryClient.clear());

test('a member is offered the check-in three seconds after the start, once a day', () => {
  start();
  pass(2.9);
  expect(show).not.toHaveBeenCalled();
  pass(0.1);
  expect(show.mock.calls).toEqual([[MODAL_IDS.LOYALTY_BASE_DAILY_LOGIN_MODAL]]);
  program({ streaks: 2, program: {} });
  pass(10);
  expect(show).toHaveBeenCalledTimes(1);

  program({ streaks: 3, earnedToday: true });
  pass(10);
  program({ streaks: 3 });
  pass(3);
  expect(show).toHaveBeenCalledTimes(2);
});

const { setListCloseDailyLoginModal, setReferral } = useLoyaltyStore.getState();
test.each<[string, () => unknown]>([
  ['has been there today', () => program({ earnedToday: true })],
  ['does not want it', () => setListCloseDailyLoginModal({ payload: customerId, type: 'add' })],
  [
    'is being welcomed',
    () => setReferral({ action: 'all', payload: { code: 'ADA', isOpen: true } }),
  ],
  [
    'is kept out of the programme',
    () => know(loyaltyQueryKeys.getLoyaltyCustomerInfo({ customerId }), { type: 'excluded' }),
  ],
  ['has signed out', () => useAppStore.setState({ customer: {} as never })],
  [
    'is offered an update',
    () => useCodePushStore.setState({ versionUpdate: { label: 'v2' } as never }),
  ],
])('nothing comes to a person who %s', (_case, happens) => {
  start();
  pass(1);
  act(() => void happens());
  pass(10);
  expect(show).not.toHaveBeenCalled();
});

test('an update that was declined no longer keeps the check-in away at the next start', () => {
  useCodePushStore.setState({ versionUpdate: { label: 'v2' } as never });
  endOffer('update_modal_dismissed');
  start();
  pass(3);
  expect(show).toHaveBeenCalledTimes(1);
});

test('who is paying is left alone until the checkout has closed', () => {
  const endPaying = pay();
  start();
  pass(10);
  expect(show).not.toHaveBeenCalled();
  endPaying();
  pass(3);
  expect(show).toHaveBeenCalledTimes(1);
});
