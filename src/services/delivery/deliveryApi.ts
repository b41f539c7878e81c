import { integrationProxyClient } from '@/services/clients/integrationProxyClient';
import type { DeliveryLocation } from './types';

/** What the delivery app is told of a line of the cart. */
interface DeliveryItem {
  id: string | number;
  variantId: string | number;
  price: number;
  quantity: number;
  title: string;
  tags: string[];
}

export interface DeliverySettingsRequest {
  appCode: string;
  cartItems: DeliveryItem[];
  /** Whose days and times are asked for. */
  locationId?: DeliveryLocation['id'];
}

/** Nobody waits longer than this to choose a time. */
const timeout = 15_000;

/** Asks the shop's delivery app what it offers; fails when the app does. */
export const deliverySettingsAPI = (payload: DeliverySettingsRequest) =>
  integrationProxyClient.post(`delivery_pickup/v1/${payload.appCode}/settings`, payload, {
    timeout,
  });
