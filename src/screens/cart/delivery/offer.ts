import { DeliveryPickupConfig } from '@/config/config';
import type { DeliveryKind, DeliveryLocation, DeliverySettings } from '@/services/delivery/types';
import type { DeliveryPickupState } from './deliveryPickupStore';

/** Also written into the order. */
export const addressLine = ({ address1, city, country, province, zip }: DeliveryLocation) =>
  [address1, city || province, country, zip].map((part) => part ?? '').join(' ');

/** Where this cart can be picked up, or from where it is delivered. */
export const locationsFor = (kind: DeliveryKind, { setup }: DeliverySettings) =>
  setup.locations.filter(
    ({ id, type }) =>
      type === kind && (type === 'delivery' || !setup.outOfStockSlotLocationIds.includes(id)),
  );

/** Whether the goods can be had in no other way. That takes a key, with which addresses are found. */
export const isOnlyDelivered = (offer: DeliverySettings) =>
  DeliveryPickupConfig.googleMapsApiKey !== '' &&
  locationsFor('pickup', offer).length === 0 &&
  locationsFor('delivery', offer).length > 0;

export const daysFor = (kind: DeliveryKind, { slots }: DeliverySettings) =>
  slots.filter(({ type }) => type === kind);

/** Keeps of a choice what is offered. Without a location it begins with the first one. */
export function fitToOffer(choice: DeliveryPickupState): DeliveryPickupState {
  const { deliverySettings: offer, selectedLocation, selectedOption, selectedSlot } = choice;
  if (!offer) return choice;
  const locations = locationsFor(selectedOption, offer);
  const location = locations.find(({ id }) => id === selectedLocation?.id);
  // who is to go elsewhere must notice: they choose their time anew
  const isElsewhere = selectedLocation?.type === selectedOption && !location;
  const isOffered = daysFor(selectedOption, offer).some(
    ({ date, timeSlots }) => date === selectedSlot?.date && timeSlots.includes(selectedSlot.slot),
  );
  return {
    ...choice,
    selectedLocation: location ?? locations[0],
    selectedSlot: isOffered && !isElsewhere ? selectedSlot : null,
  };
}
