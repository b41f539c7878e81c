import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useAppStore } from '@/stores/appStore';
import { useShopInfoStore } from '@/stores/shopInfo';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { loyaltyQueryService } from './loyaltyQueryService';
import type { LoyaltyPurchasedPointsRequest } from './types';

interface MemberReward {
  amount: number;
  /** What the amount is for, when it is a whole cart. */
  cart?: LoyaltyPurchasedPointsRequest['cart'];
}

/** Whether this purchase would be the shopper's first; the shop's API writes the number as a text. */
export const useIsFirstOrder = () =>
  useAppStore(({ customer }) => !customer.id || Number(customer.numberOfOrders ?? NaN) === 0);

/** The currency that the shopper sees prices in. */
export function useStorefrontCurrency() {
  const chosen = useAppStore(({ currencyCode }) => currencyCode);
  const own = useShopInfoStore(({ shopInfo }) => shopInfo?.shop?.currency);
  return chosen || own || '';
}

/** Milliseconds: the parts of one page ask for the same. */
const FRESH = 10_000;

/** How many points a purchase earns: none when it costs nothing. Else the last answer stays until there is another. */
export function useLoyaltyMemberReward({ amount, cart }: MemberReward) {
  const currencyCode = useStorefrontCurrency();
  const isFirstOrder = useIsFirstOrder();
  const shopifyCustomerId = useAppStore(({ customer }) => cleanShopifyPrefix(customer.id));
  const { data, isLoading } = useQuery({
    ...loyaltyQueryService.getLoyaltyPurchasedPoints({
      ...(cart && { cart }),
      amount,
      currencyCode,
      shopifyCustomerId,
      isFirstOrder,
      storefrontCurrency: currencyCode,
    }),
    enabled: amount > 0,
    staleTime: FRESH,
    refetchOnMount: true,
    retry: false,
  });
  const answer = data?.data?.data ?? undefined;
  const [last, setLast] = useState(answer);
  if (answer && answer !== last) setLast(answer);
  return {
    loyaltyPurchasedPoints: amount > 0 ? (answer ?? last) : undefined,
    isLoyaltyPurchasedPointsLoading: isLoading,
  };
}
