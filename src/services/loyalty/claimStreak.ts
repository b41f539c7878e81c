import { isAxiosError } from 'axios';
import { translator } from '@/i18n/translator';
import { getCustomer } from '@/stores/appStore';
import { toast } from '@/stores/toast';
import { recordOf, textOf } from '@/utils/records';
import { isRefusal, loyaltyApi } from './loyaltyApi';
import { refreshLoyalty } from './refreshLoyalty';
import { streakStanding } from './streakStanding';
import type { LoyaltyGain } from './types';

/** Whose latest claim got no clear answer: whether it counted shows in the streak. */
let doubt: string | undefined;

const isStillFull = async (id: string) => {
  const { data } = await loyaltyApi.getLoyaltyStreakGame({ id });
  return streakStanding(data.data ?? {}, true).isWinningStreak;
};

async function claim(id: string): Promise<LoyaltyGain> {
  if (doubt === id && !(await isStillFull(id))) return {};
  try {
    const answer = await loyaltyApi.earnLoyaltyStreakGame({ id });
    return recordOf<LoyaltyGain>(answer.data.data) ?? {};
  } catch (error) {
    if (isRefusal(error)) throw error;
    doubt = id;
    if (await isStillFull(id)) throw error;
    return {};
  }
}

const reasonOf = (error: unknown) => {
  if (!isRefusal(error)) return '';
  const body = isAxiosError(error) ? error.response?.data : error;
  return textOf(recordOf(body)?.message);
};

/**
 * Claims the prize of a full streak: what it is, as far as the loyalty app told. Done when the streak is known
 * anew. A failure is told to the shopper and reaches the caller.
 */
export async function claimStreak() {
  const id = String(getCustomer().id ?? '');
  try {
    const gain = await claim(id);
    doubt = undefined;
    void refreshLoyalty('customer', 'history', 'reward');
    return gain;
  } catch (error) {
    const message = reasonOf(error) || translator.t('integrations:daily_login_success_toast_error');
    toast.show({ message, variant: 'danger' });
    throw error;
  } finally {
    await refreshLoyalty('streakGame');
  }
}
