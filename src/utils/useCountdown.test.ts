import { act, renderHook } from '@testing-library/react-native';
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

test('a countdown that rested goes on with the time that is really left', () => {
  const { result, rerender } = renderHook(
    ({ isPaused }: { isPaused: boolean }) =>
      useCountdown({ targetDate: '2026-04-19T11:00:05Z', isPaused }),
    { initialProps: { isPaused: false } },
  );
  expect(result.current[1]).toMatchObject({ days: 45, hours: 1, minutes: 0, seconds: 5 });
  rerender({ isPaused: true });
  expect(jest.getTimerCount()).toBe(0);
  wait(60_000);
  rerender({ isPaused: false });
  wait(0);
  expect(result.current[1]).toMatchObject({ days: 45, hours: 0, minutes: 59, seconds: 5 });
});
