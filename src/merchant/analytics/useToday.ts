import { useState } from 'react';
import { dayjs } from '@/i18n/dates';
import { FORMAT_DATE_DAYJS } from '@/i18n/dateHelpers';
import { useWhileActive } from '@/utils/useWhileActive';

const MINUTE = 60_000;
const today = () => dayjs().format(FORMAT_DATE_DAYJS);

/** The present day, as "2026-03-10". It moves on at midnight, also on a screen that stays open. */
export function useToday() {
  const [day, setDay] = useState(today);
  useWhileActive(() => {
    const look = () => setDay(today());
    look();
    const timer = setInterval(look, MINUTE);
    return () => clearInterval(timer);
  });
  return day;
}
