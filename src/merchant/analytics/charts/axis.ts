import { dayjs } from '@/i18n/dates';
import { nFormatter } from '@/utils/nFormatter';

/** Where an axis ends that begins at 0: a round number whose half is one too. */
function axisEnd(values: number[]) {
  const highest = Math.max(...values, values.every(Number.isInteger) ? 2 : 0);
  if (highest <= 0) return 2;
  const unit = 10 ** Math.floor(Math.log10(highest));
  return ([1, 2, 4, 6, 8].find((step) => step * unit >= highest) ?? 10) * unit;
}

/** The numbers beside a chart, from its top down, at even steps. A day of refunds may lie below 0. */
export function axisMarks(values: number[]) {
  const step = axisEnd(values.map(Math.abs)) / 2;
  const below = Math.ceil(Math.max(0, ...values.map((value) => -value)) / step);
  const above = below ? Math.ceil(Math.max(0, ...values) / step) : 2;
  return Array.from({ length: above + below + 1 }, (_, index) => (above - index) * step);
}

export const axisText = (value: number) => {
  const size = Math.abs(value);
  const text = size < 1 ? String(Number(size.toFixed(2))) : nFormatter(size, 1);
  return value < 0 ? `-${text}` : text;
};

/** Languages that don't write a day as "16 Dec". */
const DAY_FORMS: Record<string, string | undefined> = {
  de: 'D. MMM',
  en: 'MMM D',
  hu: 'MMM D.',
  ja: 'M月D日',
  ko: 'M월 D일',
  zh: 'M月D日',
};

/** "Dec 16" of "2026-12-16". Months come with a name and keep it. */
export function pointText(key: string) {
  if (!/^\d{4}-\d\d-\d\d$/.test(key)) return key;
  const day = dayjs(key);
  return day.format(DAY_FORMS[day.locale().slice(0, 2)] ?? 'D MMM');
}

/**
 * At most four of a chart's points have a name below them: the first, and others at even steps. Where there is `room`
 * for fewer, as with large text on a small phone, they are fewer.
 */
export const labelledPoints = (count: number, room: number) => {
  const step = Math.max(1, Math.ceil(count / Math.min(4, Math.floor(room))));
  return Array.from({ length: Math.ceil(count / step) }, (_, index) => index * step);
};

/** A smooth line that never leaves the range between two neighbours. */
export const smoothPath = (points: [x: number, y: number][]) =>
  points
    .map(([x, y], index) => {
      const before = points[index - 1];
      if (!before) return `M${x} ${y}`;
      const middle = (before[0] + x) / 2;
      return `C${middle} ${before[1]} ${middle} ${y} ${x} ${y}`;
    })
    .join('');
