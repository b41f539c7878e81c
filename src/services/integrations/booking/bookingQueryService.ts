import { queryOptions } from '@tanstack/react-query';
import { CONFIG } from '@/config/config';
import { read } from '@/services/clients/answer';
import { defaultHttpClient } from '@/services/clients/axiosConfig';

export interface BookingSettings {
  /** Whether the shop has the booking app switched on. */
  isAppEnabled?: boolean;
  /** The products that have appointments; bare or global ids, here and below. */
  productIds?: (string | number)[];
}
export interface BookingProductEvents {
  isActive?: boolean;
  /** The variants that are an appointment. */
  variants?: (string | number)[];
}
interface BookingVariantsParams {
  /** Bare ids. */
  productId: string | number;
  variantId: string | number;
}

/** Milliseconds: nobody can put a product into the cart until the app has answered. */
const CART_WAITS = 10_000;

const getBookingSettings = ({ shopifyDomain }: { shopifyDomain: string }) =>
  defaultHttpClient.get<BookingSettings>(`${CONFIG.BOOKING_API_URL}/settings`, {
    params: { storeUrl: shopifyDomain },
    timeout: CART_WAITS,
  });
const getBookingVariants = ({ productId, ...params }: BookingVariantsParams) =>
  defaultHttpClient.get<BookingProductEvents>(
    `${CONFIG.BOOKING_API_URL}/products/${productId}/events`,
    { params, timeout: CART_WAITS },
  );

const bookingQueryKey = {
  base: () => ['booking'] as const,
  getBookingSettings: (params: { shopifyDomain: string }) =>
    ['booking', 'booking', 'settings', params] as const,
  getBookingVariants: (params: BookingVariantsParams) =>
    ['booking', 'booking', 'variants', params] as const,
};

export const bookingQueryService = {
  getBookingSettings: (params: { shopifyDomain: string }) =>
    queryOptions({
      queryKey: bookingQueryKey.getBookingSettings(params),
      queryFn: () => read(getBookingSettings(params)),
    }),
  getBookingVariants: (params: BookingVariantsParams) =>
    queryOptions({
      queryKey: bookingQueryKey.getBookingVariants(params),
      queryFn: () => read(getBookingVariants(params)),
    }),
};
