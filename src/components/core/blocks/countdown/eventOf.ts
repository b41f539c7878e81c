import { offsetAt } from '@/i18n/summerTime';
import type { DesignSettings } from '@/stores/branding';

const HOUR = 3_600_000;
const ofDuration = ({ days, hours, minutes, seconds }: DesignSettings = {}) =>
  (Number(days) || 0) * 24 * HOUR +
  (Number(hours) || 0) * HOUR +
  (Number(minutes) || 0) * (HOUR / 60) +
  (Number(seconds) || 0) * 1000;

/**
 * When the event of a countdown begins and ends, in milliseconds; nothing for one that has no time. The
 * clock is that of a time zone as in "(GMT+07:00) Bangkok, Hanoi".
 */
export function eventOf({ start_time: at, duration }: DesignSettings) {
  const [clock, zone] = [`${at?.date}T${at?.time}`, String(at?.timezone)];
  const start = Date.parse(`${clock}${offsetAt(clock, zone, zone.slice(4, 10))}`);
  const length = ofDuration(duration);
  return Number.isNaN(start) || length <= 0 ? {} : { start, end: start + length };
}
