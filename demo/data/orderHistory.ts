import type { OrderData } from '../accounts/orders';

type State = Omit<OrderData, 'number' | 'placedAt' | 'items'>;

/** Every state in which an order can be. */
const states: State[] = [
  { status: 'UNFULFILLED' },
  { status: 'SCHEDULED' },
  { status: 'ON_HOLD' },
  { status: 'IN_PROGRESS' },
  { status: 'PARTIALLY_FULFILLED', shipment: 'OUT_FOR_DELIVERY' },
  { status: 'FULFILLED', shipment: 'IN_TRANSIT' },
  { status: 'FULFILLED', shipment: 'ATTEMPTED_DELIVERY' },
  { status: 'FULFILLED', shipment: 'CONFIRMED' },
  { status: 'FULFILLED', shipment: 'CONFIRMED', isPickedUp: true },
  { status: 'FULFILLED', shipment: 'DELIVERED', shippingCode: 'SHIPFREE' },
  { status: 'FULFILLED', shipment: 'DELIVERED', returned: ['canvas-tote'] },
  { status: 'UNFULFILLED', cancelled: 'INVENTORY' },
];

const baskets: OrderData['items'][] = [
  { 'canvas-tote': 1, 'ceramic-mug': 2 },
  { 'soy-candle': 3 },
  { 'linen-shirt': 1, 'canvas-tote': 2, 'organic-tee': 1, 'wool-throw': 1 },
  { 'table-lamp': 1 },
  { 'canvas-tote': 1, 'stoneware-vase': 1 },
];

const ORDERS = 120;
const WEEK = 7 * 86_400_000;
const latest = Date.parse('2025-12-20T10:15:00Z');

/** Three pages of orders, one a week. */
export const longHistory = Array.from({ length: ORDERS }, (_, index): OrderData => ({
  number: 2000 + ORDERS - index,
  placedAt: new Date(latest - index * WEEK).toISOString(),
  items: baskets[index % baskets.length]!,
  ...states[index % states.length]!,
}));
