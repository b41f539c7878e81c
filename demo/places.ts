import { hosts } from './hosts';
import { json, to, type Call, type Route } from './http';

/** Addresses around the demo shop: number, street, town, zip code and the way there by car in metres. */
const places = [
  ['12', 'Linden Avenue', 'Portland', '97214', 4200],
  ['200', 'Linden Court', 'Lake Oswego', '97034', 15_000],
  ['7', 'Linden Road', 'Salem', '97301', 75_300],
  ['31', 'Oak Street', 'Portland', '97205', 2100],
] as const;

const describe = ([number, street, town]: (typeof places)[number]) =>
  `${number} ${street}, ${town}, OR, USA`;

const part = (type: string, long_name: string, short_name = long_name) => ({
  long_name,
  short_name,
  types: [type],
});

/** The service answers in this way too when it refuses. */
const toHolders = (answer: (query: URLSearchParams) => object) => (call: Call) =>
  call.url.searchParams.get('key')
    ? json({ status: 'OK', ...answer(call.url.searchParams) })
    : json({ status: 'REQUEST_DENIED', error_message: 'You must use an API key' });

/** The service that finds addresses and measures the way to them. */
export const placeRoutes: Route[] = [
  to(
    `GET ${hosts.places}/maps/api/place/autocomplete/json`,
    toHolders((query) => {
      const typed = query.get('input')?.toLowerCase() ?? '';
      const found = places.filter((place) => describe(place).toLowerCase().includes(typed));
      const predictions = found.map((place) => ({
        place_id: `place-${places.indexOf(place)}`,
        description: describe(place),
        structured_formatting: {
          main_text: `${place[0]} ${place[1]}`,
          secondary_text: `${place[2]}, OR, USA`,
        },
      }));
      return { status: found.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
    }),
  ),
  to(
    `GET ${hosts.places}/maps/api/place/details/json`,
    toHolders((query) => {
      const place = places.find((_place, index) => query.get('place_id') === `place-${index}`);
      if (!place) return { status: 'NOT_FOUND' };
      const [number, street, town, zip] = place;
      const result = {
        formatted_address: describe(place),
        name: `${number} ${street}`,
        address_components: [
          part('street_number', number),
          part('route', street),
          part('locality', town),
          part('administrative_area_level_1', 'Oregon', 'OR'),
          part('country', 'United States', 'US'),
          part('postal_code', zip),
        ],
      };
      return { result };
    }),
  ),
  to(
    `GET ${hosts.places}/maps/api/distancematrix/json`,
    toHolders((query) => {
      const place = places.find((each) => describe(each) === query.get('destinations'));
      const element = place
        ? { status: 'OK', distance: { value: place[4] }, duration: { value: place[4] / 12 } }
        : { status: 'NOT_FOUND' };
      return {
        origin_addresses: ['410 Mill Street, Portland, OR, USA'],
        destination_addresses: [query.get('destinations')],
        rows: [{ elements: [element] }],
      };
    }),
  ),
];
