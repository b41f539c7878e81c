import { timezones } from '@/merchant/campaigns/timezones';
import { getOffset } from './dateHelpers';
import { offsetAt } from './summerTime';

test.each([
  ['(GMT+01:00) Berlin', '+01:00', '+02:00'],
  ['(GMT-05:00) Eastern Time (US & Canada)', '-05:00', '-04:00'],
  ['(GMT-03:30) Newfoundland', '-03:30', '-02:30'],
  ['(GMT-01:00) Azores', '-01:00', '+00:00'],
  ['(GMT+02:00) Jerusalem', '+02:00', '+03:00'],
  ['(GMT+09:30) Adelaide', '+10:30', '+09:30'],
  ['(GMT-04:00) Santiago', '-03:00', '-04:00'],
  ['(GMT-07:00) Arizona', '-07:00', '-07:00'],
  ['(GMT-06:00) Guadalajara, Mexico City', '-06:00', '-06:00'],
  // as Shopify names the zone of most shops
  ['(GMT-05:00) America/New_York', '-05:00', '-04:00'],
  ['(GMT-06:00) America/Indiana/Knox', '-06:00', '-05:00'],
  ['(GMT+05:30) Asia/Calcutta', '+05:30', '+05:30'],
  ['(GMT+02:00) Europe/Unheard_Of', '+02:00', '+02:00'],
])('%s is at %s in January and at %s in July', (label, january, july) => {
  // midnight and the evening, too: phones write them in several ways
  for (const hour of ['00:30', '09:00', '12:00', '23:30']) {
    expect(offsetAt(`2027-01-15 ${hour}`, label)).toBe(january);
    expect(offsetAt(`2027-07-15 ${hour}`, label)).toBe(july);
  }
});

test.each([
  ['before the hour that clocks skip', '2027-03-28 01:30', '+01:00'],
  ['in it: they show half past three then', '2027-03-28 02:30', '+01:00'],
  ['after it', '2027-03-28 03:00', '+02:00'],
  ['before the hour that comes twice', '2027-10-31 01:30', '+02:00'],
  ['after it', '2027-10-31 03:00', '+01:00'],
])('in the night of a change, %s', (_case, time, offset) => {
  expect(offsetAt(time, '(GMT+01:00) Berlin')).toBe(offset);
});

test('each zone has the offset of its label for a part of the year', () => {
  const wrong = timezones.filter(
    (label) =>
      !['01', '07'].some((month) => offsetAt(`2027-${month}-15 09:00`, label) === getOffset(label)),
  );
  expect(wrong).toEqual([]);
});
