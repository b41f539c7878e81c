import NiceModal from '@ebay/nice-modal-react';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import { navigationRef } from '@/routing/navigationRef';
import { queryClient } from '@/services/clients/queryClient';
import { showSurvey } from '@/services/notifications/surveyCard';
import { utilsQueryService } from '@/services/utils/utilsQueryService';
import { useSatisfactionFeedbackStore } from '@/stores/satisfactionFeedback';
import { useShopInfoStore } from '@/stores/shopInfo';
import { appStates } from '@/testing/appStates';
import { SatisfactionFeedback } from './SatisfactionFeedback';

jest.useFakeTimers();
const show = jest.spyOn(NiceModal, 'show').mockResolvedValue(undefined);
const store = useSatisfactionFeedbackStore;
const change = appStates();

/** Uses the app under these settings. */
function use(settings: object) {
  const data = { data: { data: settings } } as never;
  queryClient.setQueryData(utilsQueryService.satisfactionFeedback().queryKey, data);
  const plugins = [{ key: 'satisfaction_feedback', status: 1 }];
  useShopInfoStore.setState({ shopInfo: { plugins } as never });
  return render(
    <QueryClientProvider client={queryClient}>
      <SatisfactionFeedback />
    </QueryClientProvider>,
  );
}
const pass = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * 60_000));
const after = (val: number, checked = true) => ({ checked, val });

beforeEach(() => {
  show.mockClear();
  store.setState(store.getInitialState());
});
afterEach(() => queryClient.clear());

test('the survey comes after so many minutes of use; time away does not count', () => {
  use({ session_time: after(5) });
  pass(3);
  act(() => change('background'));
  expect(store.getState().sessionActive).toBe(180);
  pass(60);
  act(() => change('active'));
  pass(1.9);
  expect(show).not.toHaveBeenCalled();
  pass(0.1);
  expect(show).toHaveBeenCalledTimes(1);
});

test('only the time that brought the survey starts again', () => {
  const { unmount } = use({ session_time: after(2), total_session_time: after(5) });
  pass(3);
  unmount();
  expect(store.getState()).toMatchObject({ sessionActive: 60, totalActive: 180, frequency: 1 });
});

test('two times that are up together bring one survey', () => {
  use({ session_time: after(5), total_session_time: after(10) });
  pass(5);
  pass(5);
  expect(show).toHaveBeenCalledTimes(2);
  expect(store.getState().frequency).toBe(2);
});

test.each([
  ['waits until the checkout is closed', false, 1],
  ['is left out when the purchase brought one', true, 0],
])('the survey %s', (_case, hasBought, surveys) => {
  const checkout = jest.spyOn(navigationRef, 'getRootState');
  const ready = jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const stand = (name: string) => checkout.mockReturnValue({ routes: [{ name }] } as never);
  const listen = jest.spyOn(navigationRef, 'addListener');
  stand('CheckoutScreen');
  const settings = { session_time: after(5) };
  use(settings);
  pass(6);
  act(() => change('background')); // to the bank's app and back
  act(() => change('active'));
  expect(show).not.toHaveBeenCalled();
  if (hasBought) showSurvey(settings as never, true);
  show.mockClear();

  stand('DrawerNavigator');
  act(() => listen.mock.calls.forEach(([, tell]) => tell({} as never)));
  expect(show).toHaveBeenCalledTimes(surveys);
  [checkout, ready, listen].forEach((spy) => spy.mockRestore());
});

test('enough is enough, also after a restart', () => {
  const settings = { session_time: after(1), frequency: after(1) };
  const { unmount } = use(settings);
  pass(1);
  unmount();
  use(settings);
  for (let minute = 0; minute < 5; minute += 1) pass(1);
  expect(show).toHaveBeenCalledTimes(2); // as many as the merchant says, and one
});

test('a merchant who shortens the time still gets answers', () => {
  store.setState({ sessionActive: 400 });
  use({ session_time: after(5, false) });
  pass(5);
  expect(show).toHaveBeenCalledTimes(1);
});
