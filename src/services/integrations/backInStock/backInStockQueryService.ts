import { mutationOptions } from '@tanstack/react-query';
import { integrationProxyClient } from '@/services/clients/integrationProxyClient';

/** What the app that watches the stock has to know. */
interface BackInStockRequest {
  /** The app's code, which is part of the address. */
  app: string;
  shopify_domain: string;
  email: string;
  product_id: string | number;
  product_title: string;
  variant_id: string | number;
  variant_title: string;
  accepts_marketing: boolean;
  intent_quantity: number;
  /** These four only for a message by WhatsApp. */
  phone?: string;
  country?: string;
  country_code?: string;
  channel?: 'wa';
}

const sendBackInStock = ({ app, ...body }: BackInStockRequest) =>
  integrationProxyClient
    .post(`back_in_stock/v1/${encodeURIComponent(app)}/request-notify`, body)
    .then(({ data }) => data as { status?: unknown; message?: unknown } | null);

export const backInStockQueryService = {
  sendBackInStock: () =>
    mutationOptions({
      mutationKey: ['integrations', 'backInStock', 'sendBackInStock'],
      mutationFn: sendBackInStock,
    }),
};
