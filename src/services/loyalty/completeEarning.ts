import { translator } from '@/i18n/translator';
import { getQueryCache } from '@/services/clients/queryClient';
import { useLoyaltyStore } from '@/stores/loyalty';
import { toast } from '@/stores/toast';
import { once } from '@/utils/once';
import { isLoyaltyRefusal, loyaltyApi } from './loyaltyApi';
import { loyaltyQueryKeys } from './loyaltyQueryService';
import { idOfMember } from './markMember';
import { _getCustomContentWithPointBranding } from './pointTexts';
import type { LoyaltyEarningCompletion, LoyaltyShopData } from './types';
import { refreshLoyaltyAllApi } from './useLoyalty';

/** Milliseconds that the loyalty apps take to count what was done. */
export const UNTIL_COUNTED = 3000;

/** What a member has done: by default who is signed in. */
export type Earning = LoyaltyEarningCompletion;

/** "Points earned successfully", with the merchant's word for them. */
function earnedText(pointValue: number) {
  const refCode = useLoyaltyStore.getState().referral.code;
  const key = loyaltyQueryKeys.getLoyaltyShopData(refCode ? { refCode } : {});
  return _getCustomContentWithPointBranding({
    key: 'points_earned_title',
    pointValue,
    loyaltyShopData: getQueryCache<LoyaltyShopData | null>(key)?.data ?? undefined,
    t: translator.t,
  });
}

const refreshSoon = () => void setTimeout(refreshLoyaltyAllApi, UNTIL_COUNTED);

/**
 * Tells the loyalty app that the shopper has done something for points, and the shopper that they have
 * them; shortly after, what the loyalty screens show is read anew. A failure reaches the caller.
 */
export const completeEarning = once(
  async (done: Earning, successMessage?: string) => {
    const { id = idOfMember() } = done;
    try {
      const answer = await loyaltyApi.completeLoyaltyEarningPoint({ ...done, id });
      const message = successMessage ?? earnedText(Number(answer.data.data?.points) || 0);
      if (idOfMember() === id) toast.show({ variant: 'success', message });
      refreshSoon();
      return true;
    } catch (error) {
      if (!isLoyaltyRefusal(error)) refreshSoon();
      throw error;
    }
  },
  (done) => [idOfMember(), done],
);
