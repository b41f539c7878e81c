import { act, renderHook } from '@testing-library/react-native';
import type { SlotDay } from '@/services/delivery/types';
import { useSlotChoice } from './useSlotChoice';

const day = (date: string, ...timeSlots: string[]): SlotDay => ({
  type: 'pickup',
  date,
  timeSlots,
});
const [nine, ten, two] = ['9:00 AM - 10:00 AM', '10:00 AM - 11:00 AM', '2:00 PM - 3:00 PM'];
const days = [
  day('Thu, 24 Dec 2026', nine, ten),
  day('Fri, 25 Dec 2026', ten, two),
  day('Sat, 26 Dec 2026', two),
];

test('only a time that the shown day has can be taken; a day of afternoons opens with them', () => {
  const before = { date: days[0]!.date, slot: ten };
  const { result } = renderHook(() => useSlotChoice(days, before));
  expect(result.current.chosen).toEqual(before);
  act(() => result.current.goTo(days[1]!));
  expect(result.current.chosen).toEqual({ date: days[1]!.date, slot: ten });
  act(() => result.current.goTo(days[2]!));
  expect(result.current).toMatchObject({ chosen: undefined, period: 'PM', times: [two] });
});

test('in the evening, when today is full, the times of tomorrow show at once', () => {
  const { result } = renderHook(() => useSlotChoice([day('Wed, 23 Dec 2026'), ...days], null));
  expect(result.current).toMatchObject({ day: days[0], times: [nine, ten] });
});
