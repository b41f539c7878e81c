import { cleanShopifyPrefix } from '@/utils/shopifyId';
import type { LoyaltyCustomerInfo } from './types';

/** What the shop's staff reads from a member's code; names that are missing are left out. */
export function memberQrPayload(customerId: string, customer?: LoyaltyCustomerInfo) {
  const id = Number(cleanShopifyPrefix(customerId));
  return {
    customer: {
      id: Number.isNaN(id) ? null : id,
      email: customer?.email ?? '',
      firstName: customer?.firstName ?? undefined,
      lastName: customer?.lastName ?? undefined,
    },
  };
}
