const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/**
 * "2026-12-25" of "Fri, 25 Dec 2026"; nothing of another text. The delivery app writes in English, whatever the
 * shopper's language, and not every phone's own dates understand its way.
 */
export function calendarDay(date: string) {
  const [, day = '', name = '', year] = /(\d{1,2}) ([A-Z][a-z]{2})[a-z]* (\d{4})/.exec(date) ?? [];
  const month = MONTHS.indexOf(name) + 1;
  return month > 0
    ? [year, `${month}`.padStart(2, '0'), day.padStart(2, '0')].join('-')
    : undefined;
}
