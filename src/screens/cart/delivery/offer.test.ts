import { calendarDay } from '@/services/delivery/calendarDay';
import { formatDistance } from '@/services/delivery/GooglePlacesService';
import type { DeliverySettings } from '@/services/delivery/types';
import { NO_ADDRESS, type DeliveryPickupState } from './deliveryPickupStore';
import { fitToOffer } from './offer';
import { formatTimeSlot } from './timeSlots';

const mill = { id: 1, type: 'pickup' as const };
const workshop = { id: 2, type: 'pickup' as const };
const van = { id: 3, type: 'delivery' as const };
const date = 'Fri, 25 Dec 2026';
const nine = { date, slot: '9:00 AM - 10:00 AM' };
const ten = { date, slot: '10:00 AM - 11:00 AM' };
const offer = (...outOfStockSlotLocationIds: number[]): DeliverySettings => ({
  setup: { locations: [van, mill, workshop], outOfStockSlotLocationIds },
  slots: [
    { type: 'pickup', date, timeSlots: [nine.slot, ten.slot] },
    { type: 'delivery', date, timeSlots: [ten.slot] },
  ],
});
const choice: DeliveryPickupState = {
  selectedOption: 'pickup',
  deliverySettings: offer(),
  selectedLocation: workshop,
  selectedSlot: nine,
  addressInput: NO_ADDRESS,
};

test.each<[string, Partial<DeliveryPickupState>, unknown[]]>([
  ['keeps what is offered', {}, [workshop, nine]],
  ['begins with the first location', { selectedLocation: undefined }, [mill, nine]],
  [
    'leaves a location without the goods, and its time',
    { deliverySettings: offer(2) },
    [mill, null],
  ],
  ['has no location when none has the goods', { deliverySettings: offer(1, 2) }, [undefined, null]],
  ['gives up a time that is not delivered at', { selectedOption: 'delivery' }, [van, null]],
  [
    'keeps a time that is delivered at as well',
    { selectedOption: 'delivery', selectedSlot: ten },
    [van, ten],
  ],
])('a choice %s', (_case, changes, expected) => {
  const { selectedLocation, selectedSlot } = fitToOffer({ ...choice, ...changes });
  expect([selectedLocation, selectedSlot]).toEqual(expected);
});

test.each([
  [calendarDay('Tue, 01 Sep 2026'), '2026-09-01'],
  [calendarDay('tomorrow'), undefined],
  [formatTimeSlot('09:00 AM - 9:30 AM'), '9:00 - 09:30'],
  [formatTimeSlot('11:30 AM - 12:30 PM'), '11:30 - 12:30'],
  [formatTimeSlot('All day'), 'All day'],
  [formatDistance(999), '999 m'],
  [formatDistance(1000), '1.0 km'],
  [formatDistance(100, 'imperial'), '328 ft'],
  [formatDistance(2000, 'imperial'), '1.2 mi'],
])('people read %s', (text, expected) => expect(text).toBe(expected));
