import type { ReactNode } from 'react';
import { createFastContext } from '@/components/core/engine/createFastContext';
import { useParams } from '@/routing/useParams';
import type {
  DeliveryKind,
  DeliveryLocation,
  DeliverySettings,
  PlaceDetails,
} from '@/services/delivery/types';
import { useUtilsStore } from '@/stores/utilsStore';

export interface DeliveryPickupState {
  selectedOption: DeliveryKind;
  /** The last offer that arrived. */
  deliverySettings?: DeliverySettings;
  selectedLocation?: DeliveryLocation;
  /** Day and time, spelt as the offer spells them. */
  selectedSlot: { date: string; slot: string } | null;
  /** Where to deliver; empty until an address within reach is chosen. */
  addressInput: { address: string; placeDetails: PlaceDetails };
  /** On the way to the checkout the choice is written into the order, and stays as it is. */
  isHeld?: boolean;
}

export const NO_ADDRESS: DeliveryPickupState['addressInput'] = { address: '', placeDetails: {} };

const { Provider, create, useStore, useStoreApi } = createFastContext<DeliveryPickupState>({
  selectedOption: 'pickup',
  selectedSlot: null,
  addressInput: NO_ADDRESS,
});

export const useDeliveryPickupStore = useStore;
export const useDeliveryPickupStoreApi = useStoreApi;

let own = { shopping: '', store: create() };
/** The choice for the shopper's own cart: who goes back for something more finds it as they left it. */
function ownStore(shopping: string) {
  if (own.shopping !== shopping) own = { shopping, store: create() };
  return own.store;
}

/** Each cart has choices of its own. They end with a purchase or sign-out, those of a separate cart with its screen. */
export function DeliveryProviderWrapper({ children }: { children?: ReactNode }) {
  const { cartId } = useParams('CartScreen');
  const shopping = useUtilsStore(({ purchases, signOuts }) => `${purchases} ${signOuts}`);
  return (
    <Provider key={`${cartId} ${shopping}`} store={cartId ? undefined : ownStore(shopping)}>
      {children}
    </Provider>
  );
}

/** Whether enough was chosen to check out. */
export const isDeliveryComplete = ({
  addressInput,
  selectedLocation,
  selectedOption,
  selectedSlot,
}: DeliveryPickupState) =>
  selectedSlot !== null &&
  Boolean(selectedOption === 'pickup' ? selectedLocation : addressInput.address);
