import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { areQueriesOn } from '@/services/clients/queryClient';
import { usePaging } from '@/utils/usePaging';
import { orderQueryService } from './orderQueryService';
import { withMoreLines } from './readOrder';
import type { Order } from './types';
import { useOrders } from './useOrders';

/** An order's id without its prefix and without the key that the shop's website adds to it. */
const bareOrderId = (id = '') => id.split('?', 1)[0]?.split('/').at(-1) ?? '';
const keyOf = (id: string) => new URLSearchParams(id.split('?')[1]).get('key');
/** By what the address of a page names its order. The key that follows is a new one in each e-mail. */
const nameIn = (page = '') => /\/orders\/([^/?#]+)/.exec(page)?.[1];

interface OrderParams {
  orderId?: string;
  /** Of the order's page on the shop's website. */
  key?: string;
  /** That page. */
  url?: string;
}

const findOrder = (orders: Order[], { orderId, key, url }: OrderParams) =>
  orders.find(
    ({ id, page }) =>
      (orderId && bareOrderId(id) === bareOrderId(orderId)) ||
      (key && keyOf(id) === key) ||
      (nameIn(url) && nameIn(url) === nameIn(page)),
  );

/** An order with all its lines; none as long as some of them are missing. */
function useWholeOrder(order?: Order) {
  const { id = '', moreLines = '' } = order ?? {};
  const { data, isError, isFetching, refetch } = useQuery({
    ...orderQueryService.getMoreLines(id, moreLines),
    enabled: moreLines !== '' && areQueriesOn(),
    refetchOnMount: true,
  });
  const whole = useMemo(
    () => (order && data ? withMoreLines(order, data) : moreLines ? undefined : order),
    [order, data, moreLines],
  );
  const hasFailed = isError && !isFetching && !whole;
  return {
    whole,
    hasFailed,
    readLines: () => void (moreLines && refetch({ cancelRefetch: false })),
  };
}

/** One order out of the list, which is read on until it is found. */
export function useOrder(params: OrderParams) {
  const { orders, pages, readAnew } = useOrders();
  const order = orders && findOrder(orders, params);
  const { whole, hasFailed, readLines } = useWholeOrder(order);
  const canReadOn =
    pages.hasNextPage && Boolean(params.orderId || params.key || nameIn(params.url));
  const { isComing, retry } = usePaging({ ...pages, hasNextPage: canReadOn }, order ? 1 : 0);
  return {
    order: whole,
    hasFailed: hasFailed || (!order && retry !== undefined && !isComing),
    /** The customer has no such order. */
    isUnknown: orders !== undefined && !order && !pages.isFetching && !isComing && !retry,
    retry: hasFailed ? readLines : retry,
    readAnew: () => {
      readAnew();
      readLines();
    },
  };
}
