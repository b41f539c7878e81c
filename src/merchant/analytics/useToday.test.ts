import { act, renderHook } from '@testing-library/react-native';
import { lastWeek, requestOf } from './AnalyticsFrame';
import { useToday } from './useToday';

test('the last seven days move on at midnight, also while the screen stays open', () => {
  jest.useFakeTimers({ now: new Date('2027-03-10T23:59:30') });
  const { result } = renderHook(() => requestOf(lastWeek(useToday())));
  expect(result.current).toEqual({ start_date: '2027-03-03', end_date: '2027-03-09' });
  act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toEqual({ start_date: '2027-03-04', end_date: '2027-03-10' });
  jest.useRealTimers();
});
