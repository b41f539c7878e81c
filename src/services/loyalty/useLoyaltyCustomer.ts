import { useQuery } from '@tanstack/react-query';
import { useAppStore } from '@/stores/appStore';
import { useLoyaltyStore } from '@/stores/loyalty';
import { loyaltyQueryService } from './loyaltyQueryService';
import { useLoyalty } from './useLoyalty';

/** The signed-in shopper's standing in the loyalty programme; nothing for guests. */
export function useLoyaltyCustomer() {
  const customerId = useAppStore((state) => state.customer.id ?? '');
  const refCode = useLoyaltyStore((state) => state.referral.code) || undefined;
  const { data, isLoading, isError, refetch } = useQuery(
    loyaltyQueryService.getLoyaltyCustomerInfo(refCode ? { customerId, refCode } : { customerId }),
  );
  const { getCustomContent, getCustomContentWithPointBranding } = useLoyalty();
  return {
    customerInfo: customerId ? (data?.data.data ?? undefined) : undefined,
    isLoyaltyCustomerInfoLoading: isLoading,
    /** The balance is not known: it is not 0. */
    hasLoyaltyCustomerInfoFailed: isError,
    refetchLoyaltyCustomerInfo: refetch,
    getCustomContent,
    getCustomContentWithPointBranding,
  };
}
