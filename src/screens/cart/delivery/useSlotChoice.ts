import { useState } from 'react';
import type { SlotDay } from '@/services/delivery/types';
import { slotsIn, type Period } from './timeSlots';

export interface Slot {
  /** Both as the offer spells them. */
  date: string;
  slot: string;
}

/** The day and time that somebody is about to choose: at first those before, or the first day that has any. */
export function useSlotChoice(days: SlotDay[], before: Slot | null) {
  const [date, setDate] = useState(
    () => before?.date ?? days.find(({ timeSlots }) => timeSlots.length > 0)?.date,
  );
  const [held, hold] = useState(before?.slot);
  const [wanted, setPeriod] = useState<Period>();

  const place = Math.max(
    days.findIndex((each) => each.date === date),
    0,
  );
  const day = days[place];
  const times = day?.timeSlots ?? [];
  // Who has not asked for the other half of the day sees the one that has times.
  const period = wanted ?? (slotsIn('AM', times).length > 0 || times.length === 0 ? 'AM' : 'PM');

  const step = (count: number) => {
    setDate(days[place + count]?.date);
    setPeriod(undefined);
    hold(undefined);
  };
  /** As a step, but the same time may do on the new day too. */
  const goTo = (next: SlotDay) => {
    setDate(next.date);
    setPeriod(slotsIn(period, next.timeSlots).length > 0 ? period : undefined);
  };
  return {
    day,
    times: slotsIn(period, times),
    period,
    held,
    hold,
    setPeriod,
    goTo,
    goBack: place > 0 ? () => step(-1) : undefined,
    goOn: place < days.length - 1 ? () => step(1) : undefined,
    /** Nothing while the held time is none of the shown day's. */
    chosen: day && held && times.includes(held) ? { date: day.date, slot: held } : undefined,
  };
}
