import { currentDateTime30, dateWithTimezone, getOffset } from './dateHelpers';
import { dayjs } from './dates';

test.each([
  ['the first brackets count', '(GMT-05:00) Eastern Time (US & Canada)', '-05:00'],
  ['brackets without an offset give an empty text', '(GMT) Somewhere', ''],
  ['a label without brackets gives nothing', 'Bangkok', undefined],
])('offset of a time-zone label: %s', (_case, label, offset) => {
  expect(getOffset(label)).toBe(offset);
});

test.each([
  ['a time elsewhere moves to this device', '+07:00', '2024-03-10 07:30'],
  ['a whole label serves as well', '(GMT-03:30) Newfoundland', '2024-03-10 18:00'],
])('%s', (_case, offset, inUtc) => {
  const here = dayjs.utc(inUtc).local().format('YYYY-MM-DD HH:mm:ss');
  expect(dateWithTimezone('2024-03-10 14:30', offset)).toBe(here);
});

test('without an offset the time is already that of this device', () => {
  expect(dateWithTimezone('2024-03-10 14:30')).toBe('2024-03-10 14:30:00');
});

describe('the default time of a push message', () => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());

  test.each([
    ['2024-03-10T10:12:00', '2024-03-10 10:30'],
    ['2024-03-10T10:30:00', '2024-03-10 10:30'],
    ['2024-03-10T23:50:00', '2024-03-11 00:00'],
  ])('at %s it is %s, however long the app has been running', (now, next) => {
    jest.setSystemTime(new Date(now));
    expect(currentDateTime30('')).toBe(next);
  });

  test('it is written in the zone of the shop', () => {
    jest.setSystemTime(new Date('2024-03-10T03:12:00Z'));
    expect(currentDateTime30('(GMT-05:00) Eastern Time (US & Canada)')).toBe('2024-03-09 22:30');
  });

  test('it is a half hour there, also where clocks are a quarter apart', () => {
    jest.setSystemTime(new Date('2024-03-10T18:10:00Z'));
    expect(currentDateTime30('(GMT+05:45) Kathmandu')).toBe('2024-03-11 00:00');
  });
});
