import { CONFIG, DeliveryPickupConfig } from '@/config/config';
import { defaultHttpClient } from '@/services/clients/axiosConfig';
import { recordOf, recordsOf, textOf } from '@/utils/records';
import type { AddressComponent, PlaceDetails } from './types';

export interface PlaceSuggestion {
  place_id: string;
  /** The whole address. */
  description: string;
  main_text: string;
  secondary_text: string;
}

type Units = 'metric' | 'imperial';

/** The service refuses with status 200 and a word in the body. */
async function ask(path: string, params: object, timeout: number) {
  const { data } = await defaultHttpClient.get<unknown>(
    `${CONFIG.PLACES_URL}/maps/api/${path}/json`,
    {
      params: { ...params, key: DeliveryPickupConfig.googleMapsApiKey },
      timeout,
    },
  );
  const answer = recordOf(data);
  if (answer?.status !== 'OK' && answer?.status !== 'ZERO_RESULTS')
    throw new Error(`The service for places says ${textOf(answer?.status) || 'nothing'}.`);
  return answer;
}

const suggestionOf = ({
  place_id,
  description,
  structured_formatting,
}: Record<string, unknown>) => {
  const { main_text, secondary_text } = recordOf(structured_formatting) ?? {};
  return {
    place_id: textOf(place_id),
    description: textOf(description),
    main_text: textOf(main_text) || textOf(description),
    secondary_text: textOf(secondary_text),
  };
};

/** Finds addresses and measures the way to them. Every failure reaches the caller. */
export const GooglePlacesService = {
  async getAddressSuggestions(input: string): Promise<PlaceSuggestion[]> {
    const { predictions } = await ask('place/autocomplete', { input, types: 'address' }, 10_000);
    return recordsOf(predictions).map(suggestionOf);
  },

  async getPlaceDetails(place_id: string): Promise<PlaceDetails> {
    const fields = 'formatted_address,geometry,name,address_components';
    const { result } = await ask('place/details', { place_id, fields }, 10_000);
    const place = recordOf<PlaceDetails>(result);
    if (!place) throw new Error('The service for places does not know this one.');
    const parts = recordsOf<AddressComponent>(place.address_components);
    return { ...place, address_components: parts.filter(({ types }) => Array.isArray(types)) };
  },

  /** Metres by car; none when no road leads there. */
  async getDrivingDistance(from: string, to: string): Promise<number | null> {
    const { region } = DeliveryPickupConfig;
    const way = { origins: from, destinations: to, mode: 'driving', units: 'metric', region };
    const { rows } = await ask('distancematrix', way, 15_000);
    const [element] = recordsOf(recordsOf(rows)[0]?.elements);
    const { value } = recordOf(element?.distance) ?? {};
    return element?.status === 'OK' && typeof value === 'number' ? value : null;
  },
};

/** As "999 m" or "1.2 km", "328 ft" or "1.2 mi". */
export function formatDistance(metres: number, units: Units = 'metric') {
  if (units === 'metric')
    return metres < 1000 ? `${Math.round(metres)} m` : `${(metres / 1000).toFixed(1)} km`;
  const miles = metres * 0.000621371;
  return miles < 1 ? `${Math.round(metres * 3.28084)} ft` : `${miles.toFixed(1)} mi`;
}
