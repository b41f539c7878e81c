export const orderQueryKeys = {
  base: () => ['customerOrders'] as const,
  /** The beginning of the keys of all order lists; each customer has one of their own. */
  orderLists: () => ['customerOrders', 'orderList'] as const,
  /** By the customer and not by their token, which is renewed while they look at the list. */
  getOrderList: (params: { customerId: string }) =>
    ['customerOrders', 'orderList', { ...params }] as const,
  getMoreLines: (id: string, after: string) => ['customerOrders', 'lines', id, after] as const,
};
