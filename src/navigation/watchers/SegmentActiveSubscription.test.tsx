import { render } from '@testing-library/react-native';
import { mobileApiClient } from '@/services/clients/mobileApiClient';
import { useAppStore } from '@/stores/appStore';
import { appStates } from '@/testing/appStates';
import { useQNTrackingEvent } from '@/tracking/useQNTrackingEvent';
import { SegmentActiveSubscription } from './SegmentActiveSubscription';

jest.useFakeTimers();
const post = jest
  .spyOn(mobileApiClient, 'post')
  .mockResolvedValue({ data: { status: true } } as never);

test('the first purchase tells the time that the app was in use, each second once', async () => {
  const change = appStates();
  useAppStore.setState({ firstCheckoutComplete: 100 }); // of earlier runs
  render(<SegmentActiveSubscription />);
  jest.advanceTimersByTime(10_000);
  change('background');
  jest.advanceTimersByTime(60_000);
  change('active');
  jest.advanceTimersByTime(5000);

  const { handleTrackingFirstPurchase } = useQNTrackingEvent();
  await handleTrackingFirstPurchase();
  await handleTrackingFirstPurchase();
  expect(post.mock.calls).toEqual([
    [expect.stringContaining('first-purchase'), expect.objectContaining({ time_spent: 115 })],
  ]);
});
