import { bareNumber } from '@/utils/shopifyId';

type Names = Partial<Record<'email' | 'firstName' | 'lastName', string | null>>;

/** What the shop's staff reads from a member's code; names that are missing are left out. */
export function memberQrPayload(customerId: string, customer: Names) {
  return {
    customer: {
      id: bareNumber(customerId) || null,
      email: customer.email ?? '',
      firstName: customer.firstName ?? undefined,
      lastName: customer.lastName ?? undefined,
    },
  };
}
