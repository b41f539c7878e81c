import { useEffect } from 'react';
import type { Order } from './types';
import { useOrders } from './useOrders';

/** An order's id without its prefix and without the key that the shop's website adds to it. */
const bareOrderId = (id = '') => id.split('?', 1)[0]?.split('/').at(-1) ?? '';
const keyOf = (id: string) => new URLSearchParams(id.split('?')[1]).get('key');

interface OrderParams {
  orderId?: string;
  /** Of the order's page on the shop's website. */
  key?: string;
}

const findOrder = (orders: Order[], { orderId, key }: OrderParams) =>
  orders.find(
    ({ id }) => (orderId && bareOrderId(id) === bareOrderId(orderId)) || (key && keyOf(id) === key),
  );

/** One order out of the list, which is read on until it is found. */
export function useOrder(params: OrderParams) {
  const { orders, hasFailedOrders, hasNextPageOrders, isFetchingMoreOrders, ...list } = useOrders();
  const order = orders && findOrder(orders, params);
  const isMissing = orders !== undefined && !order && !isFetchingMoreOrders && !hasFailedOrders;
  const canReadOn = hasNextPageOrders && Boolean(params.orderId || params.key);
  const { fetchMoreOrders } = list;
  useEffect(() => {
    if (isMissing && canReadOn) fetchMoreOrders();
  }, [isMissing, canReadOn, fetchMoreOrders]);
  return {
    order,
    hasFailed: !order && hasFailedOrders && !isFetchingMoreOrders,
    /** The customer has no such order. */
    isUnknown: isMissing && !canReadOn,
    retry: list.retryOrders,
  };
}
