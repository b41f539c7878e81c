import { axisMarks, axisText } from './axis';

test.each([
  ['an axis begins at 0', [3, 70], ['80', '40', '0']],
  ['it reaches below 0 for a day of refunds', [950, -120], ['1k', '500', '0', '-500']],
  ['and has nothing above 0 when there was no other day', [0, -1500], ['0', '-1k', '-2k']],
  ['a chart of nothing but 0 has an axis, too', [0, 0], ['2', '1', '0']],
])('%s', (_case, values, marks) => {
  expect(axisMarks(values).map(axisText)).toEqual(marks);
});
