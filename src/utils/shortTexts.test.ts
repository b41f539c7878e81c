import { nFormatter } from './nFormatter';
import { titleRemovedLindraText } from './titleRemovedLindraText';

test.each([
  ['a count below a thousand stays', 999, 0, '999'],
  ['an exact half is rounded up', 2500, 0, '3k'],
  ['decimal places show when asked for', 1_234_567, 2, '1.23M'],
  ['zeros at the end go', 1_000_000, 2, '1M'],
  ['the unit is chosen before rounding', 999_999, 0, '1000k'],
  ['less than one is nothing', 0.5, 0, '0'],
  ['there is no negative count', -1200, 0, '0'],
  ['a numeric text counts as its number', '2500', 1, '2.5k'],
  ['any other text counts as nothing', 'many', 0, '0'],
])('%s', (_case, value, digits, short) => {
  expect(nFormatter(value, digits)).toBe(short);
});

test('only the markers of translation apps are taken out of a title', () => {
  expect(titleRemovedLindraText('<ld>Kinto</ld> <b>mug</b> <LD>')).toBe('Kinto <b>mug</b> <LD>');
  expect(titleRemovedLindraText(undefined)).toBe('');
});
