import { useQuery } from '@tanstack/react-query';
import type { CartLine } from '@/services/cart/types';
import { queryClient } from '@/services/clients/queryClient';
import { bareNumber } from '@/utils/shopifyId';
import { deliveryQueryService } from './deliveryQueryService';
import type { DeliveryLocation } from './types';
import { DELIVERY_APP, useDeliveryApp } from './useDeliveryApp';

const itemOf = ({ merchandise: { id, price, product }, quantity }: CartLine) => ({
  id: bareNumber(product.id),
  variantId: bareNumber(id),
  price: Number(price.amount),
  quantity,
  title: product.title,
  tags: product.tags ?? [],
});

const offerFor = (lines: CartLine[], locationId?: DeliveryLocation['id']) =>
  deliveryQueryService.getDeliverySettings({
    appCode: DELIVERY_APP,
    cartItems: lines.map(itemOf),
    locationId,
  });

/** What the delivery app offers for these lines, with the days and times of one location. */
export function useDeliveryPickup(lines: CartLine[], locationId?: DeliveryLocation['id']) {
  const { data, error, isFetching, refetch } = useQuery({
    ...offerFor(lines, locationId),
    enabled: useDeliveryApp().isOn,
  });
  return { deliverySettings: data, error, isLoading: isFetching, refetch };
}

/** The same as it is now: times fill up while people make up their minds. Fails when the app does. */
export const askDeliveryApp = (lines: CartLine[], locationId?: DeliveryLocation['id']) =>
  queryClient.fetchQuery({ ...offerFor(lines, locationId), staleTime: 0 });
