import { colors } from '@/theme/palette';
import { recordOf, recordsOf } from '@/utils/records';

/** What the badge of an order says, by its state or that of its shipment. */
export const StatusFulfillment = {
  CANCELED: { title: 'account:canceled', color: colors.red800 },
  FULFILLED: { title: 'account:fulfillment_fulfilled', color: '#059669' },
  SUCCESS: { title: 'account:Success', color: '#059669' },
  UNFULFILLED: { title: 'account:fulfillment_unfulfilled', color: '#F97316' },
  PARTIALLY_FULFILLED: { title: 'account:fulfillment_partially_fulfilled', color: '#F59E0B' },
  SCHEDULED: { title: 'account:fulfillment_scheduled', color: '#1F5199' },
  ON_HOLD: { title: 'account:fulfillment_on_hold', color: '#202223' },
  CONFIRMED: { title: 'account:confirmed', color: colors.black },
  ATTEMPTED_DELIVERY: { title: 'account:attempted_delivery', color: '#F97316' },
  IN_TRANSIT: { title: 'account:in_transit', color: '#1F5199' },
  OUT_FOR_DELIVERY: { title: 'account:out_for_delivery', color: '#1F5199' },
  DELIVERED: { title: 'account:delivered', color: '#059669' },
  PICKED_UP: { title: 'account:picked_up', color: '#059669' },
  COMPLETE: { title: 'account:complete', color: '#059669' },
} as const;
export type StatusCode = keyof typeof StatusFulfillment;

interface Shipped {
  cancelReason?: unknown;
  /** Only in the classic accounts. */
  fulfillmentStatus?: unknown;
  /** Only in the new ones. */
  fulfillments?: unknown;
}

function codeOf({ cancelReason, fulfillmentStatus, fulfillments }: Shipped) {
  if (cancelReason) return 'CANCELED';
  if (fulfillmentStatus) return fulfillmentStatus;
  const [shipment] = recordsOf(recordOf(fulfillments)?.nodes);
  if (!shipment) return 'CONFIRMED';
  const { latestShipmentStatus, isPickedUp } = shipment;
  if (latestShipmentStatus !== 'CONFIRMED') return latestShipmentStatus;
  return isPickedUp ? 'PICKED_UP' : 'IN_TRANSIT';
}

/** Nothing for a state that has no text. */
export function statusOf(order: Shipped): StatusCode | undefined {
  const code = String(codeOf(order));
  return Object.hasOwn(StatusFulfillment, code) ? (code as StatusCode) : undefined;
}
