import { getCustomerAccessToken } from '@/services/customer/customerSession';
import { storefrontApiClient } from '@/services/clients/storefrontApiClient';
import type { PageInfo } from '@/services/products/types';
import { useAppStore } from '@/stores/appStore';
import { queryOrderLinesDocument, queryOrdersHeadlessDocument } from './orderAccountDocuments';
import { queryOrdersDocument } from './orderDocuments';

interface Connection {
  nodes?: unknown;
  pageInfo?: PageInfo | null;
}
interface OrdersAnswer {
  customer: { orders?: Connection | null } | null;
}

/** One page of the signed-in customer's orders, the newest first. */
export function getOrdersAPI({ cursor }: { cursor: string }) {
  const isHeadless = useAppStore.getState().customerHeadless.accessToken !== '';
  return storefrontApiClient<OrdersAnswer>({
    query: isHeadless ? queryOrdersHeadlessDocument : queryOrdersDocument,
    variables: { cursor: cursor || null, customerAccessToken: getCustomerAccessToken() },
    extraData: { isHeadless },
  });
}

/** The next lines of an order, which only the new accounts give out in pages. */
export const getOrderLinesAPI = ({ id, cursor }: { id: string; cursor: string }) =>
  storefrontApiClient<{ order: { lineItems?: Connection | null } | null }>({
    query: queryOrderLinesDocument,
    variables: { id, cursor, customerAccessToken: getCustomerAccessToken() },
    extraData: { isHeadless: true },
  });
