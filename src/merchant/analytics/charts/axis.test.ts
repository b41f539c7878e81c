import { setDateLocale } from '@/i18n/dates';
import { axisMarks, axisText, labelledPoints, pointText } from './axis';

test.each([
  ['an axis begins at 0', [3, 70], ['80', '40', '0']],
  ['it reaches below 0 for a day of refunds', [950, -120], ['1k', '500', '0', '-500']],
  ['and has nothing above 0 when there was no other day', [0, -1500], ['0', '-1k', '-2k']],
  ['a chart of nothing but 0 has an axis, too', [0, 0], ['2', '1', '0']],
])('%s', (_case, values, marks) => {
  expect(axisMarks(values).map(axisText)).toEqual(marks);
});

test.each([
  ['en', 'Dec 5'],
  ['de', '5. Dez.'],
  ['fr', '5 déc.'],
  ['ja', '12月5日'],
  ['zh-TW', '12月5日'],
])('a day below a chart is written as in %s', async (language, text) => {
  await setDateLocale(language);
  expect(pointText('2026-12-05')).toBe(text);
  await setDateLocale('en');
});

test.each([
  ['four of ninety days are named', 90, 4.8, [0, 23, 46, 69]],
  ['three where four would lie on each other', 90, 3.8, [0, 30, 60]],
])('%s', (_case, count, room, named) => {
  expect(labelledPoints(count, room)).toEqual(named);
});
