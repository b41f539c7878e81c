import type { SizeCell } from './types';
import { showMeasurement, unitSwitch } from './units';

const cells = (...unitTypes: string[]): SizeCell[] =>
  unitTypes.map((unitType) => ({ value: '1', unitType }));
const table = (...unitTypes: string[]) => [cells('string'), cells(...unitTypes)];

test.each([
  ['centimetres, as stored', table('string', 'cm', 'cm'), undefined, ['cm', 'inches']],
  ['inches first where people measure so', table('string', 'cm'), true, ['inches', 'cm']],
  ['pounds elsewhere', table('string', 'lb'), false, ['kg', 'lbs']],
  ['two units have systems', table('string', 'cm', 'kg'), undefined, ['Metric', 'Imperial']],
  ['theirs come first', table('string', 'cm', 'kg'), true, ['Imperial', 'Metric']],
  ['a table of one unit alone has no switch', table('in'), undefined, ['', '']],
  ['nor has one without sizes', [cells('string')], true, ['', '']],
])('%s', (_case, rows, isImperial, labels) => {
  const country = isImperial === undefined ? undefined : { isImperial };
  expect(unitSwitch(rows, country).map(({ label }) => label)).toEqual(labels);
});

test.each([
  ['a range', '80-90', 'cm', 'Metric', 0, '80cm - 90cm '],
  ['a range in inches', '80-90', 'cm', 'Imperial', 1, '31.5" - 35.4" '],
  ['dimensions', '50x70', 'cm', 'Metric', 0, '50cm x 70cm '],
  ['rounded', '60', 'kg', 'Imperial', 0, '132lb '],
  ['as exact as it gets', '60', 'kg', 'Imperial', -1, '132.2772lb '],
  ['words stay words', 'one size', 'cm', 'Imperial', 0, 'one size'],
  ['nothing is no zero', '', 'cm', 'Metric', 0, ''],
  ['a unit without a counterpart stays', '5', 'mm', 'Imperial', 0, '5mm '],
] as const)('%s', (_case, value, unitType, system, maxNumDecimals, text) => {
  expect(showMeasurement({ value, unitType }, { system, maxNumDecimals })).toBe(text);
});
