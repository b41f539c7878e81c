import { getCustomerAccessToken } from '@/services/customer/customerSession';
import { storefrontApiClient } from '@/services/clients/storefrontApiClient';
import { useAppStore } from '@/stores/appStore';
import { queryOrdersHeadlessDocument } from './orderAccountDocuments';
import { queryOrdersDocument } from './orderDocuments';

interface OrdersAnswer {
  customer: {
    orders?: {
      nodes?: unknown;
      pageInfo?: { endCursor?: string | null; hasNextPage?: boolean } | null;
    } | null;
  } | null;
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
