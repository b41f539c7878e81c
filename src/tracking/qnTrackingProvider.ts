import { mobileApiClient, platformName } from '@/services/clients/mobileApiClient';
import { useAppStore } from '@/stores/appStore';
import type {
  TrackAddToCartPayload,
  TrackingProvider,
  TrackViewProductPayload,
  TrackWishlistPayload,
} from './payloads';

let userId: string | undefined;

/** Tells Quenlo of a shopper's action, for the merchant's customer segments. */
function send(action_type: string, report: object = {}) {
  const { deviceToken } = useAppStore.getState();
  if (!deviceToken) return;
  void mobileApiClient.post('v1/customer-action-tracking', {
    device_token: deviceToken,
    action_type,
    ...(userId && { user_id: userId }),
    product_id: null,
    collection_id: null,
    time_spent: null,
    frequency: null,
    ...report,
    type: platformName,
  });
}

export const qnTrackingProvider = {
  setUserId: (id?: string) => {
    userId = id;
  },
  trackViewCampaign: (campaign_id: string) => send('customer_view_campaign', { campaign_id }),
  trackCustomerBySpentTime: (payload: { time_spent: number }) =>
    send('customer_by_time_spent', payload),
  trackViewProduct: (payload: Partial<TrackViewProductPayload> & { time_spent?: number }) =>
    send('customer_spent_time_product_detail', payload),
  trackViewProducts: (payload: { collection_id: string; time_spent: number }) =>
    send('customer_spent_time_product_page', payload),
  trackAddToCart: (payload: TrackAddToCartPayload) => send('customer_add_product_to_cart', payload),
  trackProceedCheckout: () => send('customer_click_checkout'),
  trackCheckoutSuccess: () => send('customer_placed_order'),
  trackAddToWishlist: ({ product_id }: TrackWishlistPayload) =>
    send('added_products_to_wishlist', { product_id }),
} satisfies TrackingProvider & Record<string, unknown>;
