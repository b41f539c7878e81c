import { cleanShopifyPrefix } from '@/utils/shopifyId';

type Names = Partial<Record<'email' | 'firstName' | 'lastName', string | null>>;

/** What the shop's staff reads from a member's code; names that are missing are left out. */
export function memberQrPayload(customerId: string, customer: Names) {
  const id = Number(cleanShopifyPrefix(customerId));
  return {
    customer: {
      id: Number.isNaN(id) ? null : id,
      email: customer.email ?? '',
      firstName: customer.firstName ?? undefined,
      lastName: customer.lastName ?? undefined,
    },
  };
}
