import { dayjs } from './dates';

export const FORMAT_DATE_DAYJS = 'YYYY-MM-DD';
const FORMAT_DATE_TIME_DAYJS = 'YYYY-MM-DD HH:mm:ss';

const offsetIn = (text: string) => /[+-]\d{2}:\d{2}/.exec(text)?.[0];

/** "+07:00" of "(GMT+07:00) Bangkok, Hanoi"; nothing without a bracket. */
export function getOffset(label?: string | null): string | undefined {
  const inBrackets = /\((.*?)\)/.exec(label ?? '')?.[1];
  return inBrackets?.replace('GMT', '');
}

/** When a clock at `offset` shows `dateTime`, the device's clock shows this. */
export function dateWithTimezone(dateTime: string, offset = '', format = FORMAT_DATE_TIME_DAYJS) {
  const shift = offsetIn(offset);
  const moment = shift ? dayjs.utc(dateTime).format(`YYYY-MM-DDTHH:mm:ss[${shift}]`) : dateTime;
  return dayjs(moment).format(format);
}

/**
 * What a clock shows now, or at another moment, at an offset or at that of a time-zone label; without one the device's
 * clock. It is written as a time in UTC, so that no change of the device's clock gets in its way.
 */
export function clockOf(zone?: string | null, now = dayjs()) {
  const shift = offsetIn(zone ?? '');
  const [hours = 0, minutes = 0] = shift?.slice(1).split(':').map(Number) ?? [];
  const ahead = shift ? (hours * 60 + minutes) * (shift.startsWith('-') ? -1 : 1) : now.utcOffset();
  return now.utc().add(ahead, 'minute');
}

/**
 * Makes a function that writes the present moment at the offset of a time-zone label, moved forward to
 * the minute `mark`, or past it to the next full hour.
 */
const currentDateTime = (mark: number) => (label?: string | null) => {
  const now = clockOf(label);
  const rounded = now.minute() > mark ? now.add(1, 'hour').minute(0) : now.minute(mark);
  return rounded.format('YYYY-MM-DD HH:mm');
};

/** The next half hour, as a push message's default time. */
export const currentDateTime30 = currentDateTime(30);
