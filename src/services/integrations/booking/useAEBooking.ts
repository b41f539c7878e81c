import { useQuery } from '@tanstack/react-query';
import { CONFIG } from '@/config/config';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import { cleanShopifyPrefix, compareShopifyId } from '@/utils/shopifyId';
import { useIntegrations } from '../useIntegrations';
import { bookingQueryService } from './bookingQueryService';

type Id = string | number | undefined;
const bareNumber = (id: Id) => Number(cleanShopifyPrefix(id)) || 0;

/** Tells whether a variant is an appointment, which is bought by choosing a time for it. */
export function useAEBooking({ productId, variantId }: { productId?: Id; variantId?: Id }) {
  const shopifyDomain = useShopPreviewStore(shopifyDomainSelector) ?? '';
  const { integrationByCategory } = useIntegrations();
  const hasApp = Boolean(CONFIG.BOOKING_API_URL && integrationByCategory('appointment_booking'));

  const settings = useQuery({
    ...bookingQueryService.getBookingSettings({ shopifyDomain }),
    enabled: hasApp && shopifyDomain !== '',
  });
  const { isAppEnabled, productIds } = settings.data?.data ?? {};
  const isBooked = productIds?.some((id) => compareShopifyId(id, productId));
  const events = useQuery({
    ...bookingQueryService.getBookingVariants({
      productId: bareNumber(productId),
      variantId: bareNumber(variantId),
    }),
    enabled: Boolean(hasApp && isAppEnabled && productId && variantId && isBooked),
  });

  const isLoading = settings.isLoading || events.isLoading;
  const bookingVariants = events.data?.data;
  return {
    isLoading,
    bookingVariants,
    /** Null until it is known. */
    variantHasBooking: () => {
      if (isLoading) return null;
      if (!isAppEnabled || !bookingVariants?.isActive) return false;
      return Boolean(bookingVariants.variants?.some((id) => compareShopifyId(id, variantId)));
    },
  };
}
