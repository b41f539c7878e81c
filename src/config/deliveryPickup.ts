/** Settings of the shop's own deliveries. The bundler writes each value into the bundle. */
export const DeliveryPickupConfig = {
  /** What the choice of a delivery is called. */
  deliveryOptionLabel: process.env.EXPO_PUBLIC_DELIVERY_OPTION_LABEL ?? 'Dadu Ruvoz Arozedaz',
  /** The longest way by car from the shop to the door, in spite of the name. */
  minDistanceKm: Number(process.env.EXPO_PUBLIC_DELIVERY_DISTANCE_KM ?? 15),
  /** The two letters of the country in which distances are measured. */
  region: process.env.EXPO_PUBLIC_DELIVERY_REGION ?? 'au',
  /** Without a key no address can be found. */
  googleMapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_API_KEY ?? '',
};
