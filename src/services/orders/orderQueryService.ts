import { infiniteQueryOptions, queryOptions } from '@tanstack/react-query';
import { FailedRead, readGraphQL } from '@/services/clients/answer';
import { nextCursor } from '@/services/products/productsQueryService';
import { recordsOf } from '@/utils/records';
import { getOrderLinesAPI, getOrdersAPI } from './orderApi';
import { orderQueryKeys } from './orderQueryKeys';
import { readLine, readOrder } from './readOrder';
import type { OrderLine } from './types';

export const orderQueryService = {
  /** A page that could not be read is a failed one: an empty list would say that nothing was ordered. */
  getListOrders: (params: { customerId: string }) =>
    infiniteQueryOptions({
      queryKey: orderQueryKeys.getOrderList(params),
      queryFn: async ({ pageParam: cursor }) => {
        const answer = await readGraphQL(getOrdersAPI({ cursor }));
        const { orders } = answer.data.data.customer ?? {};
        if (!orders) throw new FailedRead(answer);
        return {
          orders: recordsOf(orders.nodes).map(readOrder),
          next: nextCursor(orders.pageInfo),
        };
      },
      initialPageParam: '',
      getNextPageParam: ({ next }) => next,
      staleTime: 0,
    }),
  /** All lines of an order that follow those it came with. */
  getMoreLines: (id: string, after: string) =>
    queryOptions({
      queryKey: orderQueryKeys.getMoreLines(id, after),
      queryFn: async () => {
        const lines: OrderLine[] = [];
        for (let cursor: string | undefined = after; cursor;) {
          const answer = await readGraphQL(getOrderLinesAPI({ id, cursor }));
          const page = answer.data.data.order?.lineItems;
          if (!page) throw new FailedRead(answer);
          lines.push(...recordsOf(page.nodes).map(readLine));
          cursor = nextCursor(page.pageInfo);
        }
        return lines;
      },
      staleTime: 0,
    }),
};
