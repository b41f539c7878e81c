import type { ReactNode } from 'react';
import { createFastContext } from '@/components/core/engine/createFastContext';

type DeliveryKind = 'pickup' | 'delivery';

/** A place where goods are picked up, or from which they are delivered. */
export interface DeliveryLocation {
  id: string | number;
  type: DeliveryKind;
  name?: string;
  address1?: string;
  city?: string;
  province?: string;
  country?: string;
  zip?: string;
  phone?: string;
  storeLatitude?: number;
  storeLongitude?: number;
}

/** What the shop's delivery app offers for a cart. */
export interface DeliverySettings {
  setup: {
    /** The first one of a kind is where a shopper begins. */
    locations: DeliveryLocation[];
    outOfStockSlotLocationIds?: DeliveryLocation['id'][];
  };
  /** By day, such as "Fri, 25 Dec 2026", the earliest first. */
  slots: { type: DeliveryKind; date: string; timeSlots: string[] }[];
}

interface AddressComponent {
  long_name: string;
  short_name?: string;
  types: string[];
}

/** An address as the map service knows it. */
export interface PlaceDetails {
  formatted_address?: string;
  name?: string;
  geometry?: { location: { lat: number; lng: number } };
  address_components?: AddressComponent[];
  /** The long names by what they name, such as "postal_code". */
  structured_address?: Record<string, string>;
}

export interface DeliveryPickupState {
  selectedOption: DeliveryKind;
  /** The last offer that arrived. */
  deliverySettings?: DeliverySettings;
  selectedLocation?: DeliveryLocation;
  /** Day and time, spelt as the offer spells them. */
  selectedSlot: { date: string; slot: string } | null;
  /** Where to deliver; empty until an address within reach is chosen. */
  addressInput: { address: string; placeDetails: PlaceDetails };
}

const { Provider, useStore } = createFastContext<DeliveryPickupState>({
  selectedOption: 'pickup',
  selectedSlot: null,
  addressInput: { address: '', placeDetails: {} },
});

export const DeliveryProvider = Provider;
export const useDeliveryPickupStore = useStore;

/** Each open cart screen has choices of its own, which end with it. */
export const DeliveryProviderWrapper = ({ children }: { children?: ReactNode }) => (
  <Provider>{children}</Provider>
);

/** Whether enough was chosen to check out. */
export const isDeliveryComplete = ({
  addressInput,
  selectedLocation,
  selectedOption,
  selectedSlot,
}: DeliveryPickupState) =>
  selectedSlot !== null &&
  Boolean(selectedOption === 'pickup' ? selectedLocation : addressInput.address);
