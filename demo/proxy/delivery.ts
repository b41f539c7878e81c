import { hosts } from '../hosts';
import { ok, to, type Route } from '../http';

const portland = { city: 'Portland', province: 'Oregon', country: 'United States' };
const locations = [
  {
    ...portland,
    id: 1,
    type: 'pickup',
    name: 'Linden & Loft at the mill',
    address1: '410 Mill Street',
    zip: '97209',
    phone: '+1 503 555 0110',
  },
  {
    ...portland,
    id: 2,
    type: 'pickup',
    name: 'The workshop',
    address1: '27 Harbor Road',
    zip: '97217',
    phone: '+1 503 555 0127',
  },
  {
    ...portland,
    id: 3,
    type: 'delivery',
    name: 'Linden & Loft van',
    address1: '410 Mill Street',
    zip: '97209',
    storeLatitude: 45.5301,
    storeLongitude: -122.6839,
  },
];

const mornings = ['9:00 AM - 10:00 AM', '10:00 AM - 11:00 AM', '11:00 AM - 12:00 PM'];
const afternoons = ['2:00 PM - 3:00 PM', '3:00 PM - 4:00 PM', '4:00 PM - 5:00 PM'];

/** As "Fri, 25 Dec 2026": so many days from now. */
const dayAfter = (days: number) =>
  new Date(Date.now() + days * 24 * 60 * 60 * 1000).toUTCString().slice(0, 16);

/** Six days from tomorrow on. The second is full; on the third the van stays at home. */
const slotsAt = (locationId: unknown) =>
  [1, 2, 3, 4, 5, 6].flatMap((day) => {
    const offered = (type: string, timeSlots: string[]) => ({
      type,
      date: dayAfter(day),
      timeSlots: day === 2 ? [] : timeSlots,
    });
    const pickup = offered('pickup', locationId === 2 ? afternoons : [...mornings, ...afternoons]);
    return day === 3 ? [pickup] : [pickup, offered('delivery', afternoons)];
  });

/** The app with which shoppers choose where and when they get their order. */
export const deliveryRoutes: Route[] = [
  to(`POST ${hosts.proxy}/api/delivery_pickup/v1/:app/settings`, ({ json }) =>
    ok({
      setup: { locations, outOfStockSlotLocationIds: [] },
      slots: slotsAt(json.locationId),
    }),
  ),
];
