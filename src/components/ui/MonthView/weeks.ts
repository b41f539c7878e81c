import { FORMAT_DATE_DAYJS } from '@/i18n/dateHelpers';
import { dayjs } from '@/i18n/dates';

/** Six weeks that begin on Monday; days of other months are left out. */
export function weeksOf(month: string): (string | undefined)[][] {
  const first = dayjs(month).startOf('month');
  const before = (first.day() + 6) % 7;
  const inMonth = first.daysInMonth();
  const dayAt = (place: number) => {
    const day = place - before;
    return day >= 0 && day < inMonth ? first.date(day + 1).format(FORMAT_DATE_DAYJS) : undefined;
  };
  return [0, 1, 2, 3, 4, 5].map((week) =>
    [0, 1, 2, 3, 4, 5, 6].map((weekday) => dayAt(week * 7 + weekday)),
  );
}
