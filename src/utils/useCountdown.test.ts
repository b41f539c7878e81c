import { act, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { useCountdown } from './useCountdown';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-05T10:00:00Z') }));
afterEach(() => jest.useRealTimers());
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test.each([
  ['a span of time, by the first look after it', { leftTime: 2500 }, 3000],
  ['a moment', { targetDate: '2026-03-05T10:00:02Z' }, 2000],
  ['a moment long past, after one look', { targetDate: '2020-01-01' }, 1000],
  ['nothing that never began', { leftTime: 0 }, undefined],
  ['nothing that is no date', { targetDate: 'soon' }, undefined],
])('the end is told once of %s', (_case, options, endsAt) => {
  const ends: number[] = [];
  const begin = Date.now();
  renderHook(() => useCountdown({ ...options, onEnd: () => ends.push(Date.now() - begin) }));
  expect(ends).toEqual([]);
  wait(10_000);
  expect(ends).toEqual(endsAt ? [endsAt] : []);
});

test('a countdown that looked at the clock now and then goes on with the time that is really left', () => {
  const { result, rerender } = renderHook(
    ({ interval }: { interval: number }) =>
      useCountdown({ targetDate: '2026-04-19T11:00:05Z', interval }),
    { initialProps: { interval: 1000 } },
  );
  expect(result.current[1]).toMatchObject({ days: 45, hours: 1, minutes: 0, seconds: 5 });
  rerender({ interval: 60_000 });
  wait(50_000);
  expect(result.current[1]).toMatchObject({ days: 45, hours: 1, minutes: 0, seconds: 5 });
  rerender({ interval: 1000 });
  wait(0);
  expect(result.current[1]).toMatchObject({ days: 45, hours: 0, minutes: 59, seconds: 15 });
});

test('an iPhone that reads out is interrupted once a minute, and told of the end in time', async () => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  const onEnd = jest.fn();
  const { result } = renderHook(() => useCountdown({ leftTime: 150_000, onEnd }));
  await act(async () => undefined);
  const seen = new Set<number>();
  for (let second = 0; second < 110; second++) {
    wait(1000);
    seen.add(result.current[0]);
  }
  expect([...seen]).toEqual([150_000, 90_000]);
  wait(39_000);
  expect(onEnd).not.toHaveBeenCalled();
  wait(1000);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
