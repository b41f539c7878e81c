import type { LoyaltyReward } from './types';

/** What a till reads from a reward's QR code. */
export const rewardQrPayload = ({ id, code = '', isUsed }: LoyaltyReward) => ({
  discount: { id: Number(id), discount_code: code, is_used: isUsed },
});
