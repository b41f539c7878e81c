import { queryClient } from '@/services/clients/queryClient';
import { useLoyaltyStore } from '@/stores/loyalty';
import { loyaltyQueryService } from './loyaltyQueryService';

/** Whether a customer owns the invitation code. It is remembered either way: people correct it and go on. */
export async function checkValidReferralCode(code: string) {
  useLoyaltyStore.getState().setReferral({ action: 'all', payload: { code, isOpen: false } });
  const settings = loyaltyQueryService.getLoyaltyReferralSettings({ refCode: code });
  const answer = await queryClient
    .fetchQuery({ ...settings, retryDelay: 300 })
    .catch(() => undefined);
  return Boolean(answer?.data?.data?.customer);
}
