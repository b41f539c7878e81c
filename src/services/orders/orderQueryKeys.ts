export const orderQueryKeys = {
  base: () => ['customerOrders'] as const,
  /** The beginning of the keys of all order lists; each customer has one of their own. */
  orderLists: () => ['customerOrders', 'orderList'] as const,
};
