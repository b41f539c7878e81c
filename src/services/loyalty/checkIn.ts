import type { AxiosResponse } from 'axios';
import { translator } from '@/i18n/translator';
import { navigateLoginScreen } from '@/routing/signIn';
import type { ProxyBody } from '@/services/clients/integrationProxyClient';
import { queryClient } from '@/services/clients/queryClient';
import { getCustomer } from '@/stores/appStore';
import { toast } from '@/stores/toast';
import { recordOf, recordsOf } from '@/utils/records';
import { isRefusal, loyaltyApi, LoyaltyRefusal } from './loyaltyApi';
import { loyaltyQueryService } from './loyaltyQueryService';
import { refreshLoyalty } from './refreshLoyalty';
import type { LoyaltyDailyLoginData, LoyaltyDailyReward, LoyaltyGain } from './types';

type Program = AxiosResponse<ProxyBody<LoyaltyDailyLoginData>>;

/** What a check-in gave, and what people are told of it when the usual words don't fit. */
interface CheckIn {
  gain?: LoyaltyGain;
  message?: string;
}

/** Milliseconds. An older record may be of yesterday. */
const FRESH = 60_000;

/** Whose latest check-in got no clear answer: whether it counted shows in the programme. */
let doubted = '';

const keyOf = (customerId: string) =>
  loyaltyQueryService.getLoyaltyDailyLoginData({ customerId }).queryKey;
const knownProgram = (customerId: string) =>
  queryClient.getQueryData<Program>(keyOf(customerId))?.data.data;

/** Before the programme itself says so: the next press may come sooner. */
const showEarned = (customerId: string) =>
  queryClient.setQueryData<Program>(keyOf(customerId), (program) => {
    const data = recordOf<LoyaltyDailyLoginData>(program?.data.data);
    if (!program || !data) return program;
    const streaks = (Number(data.streaks) || 0) + 1;
    return {
      ...program,
      data: { ...program.data, data: { ...data, streaks, earnedToday: true } },
    };
  });

async function readProgram(customerId: string, staleTime = 0) {
  const program = await queryClient.fetchQuery({
    ...loyaltyQueryService.getLoyaltyDailyLoginData({ customerId }),
    staleTime,
  });
  const data = recordOf<LoyaltyDailyLoginData>(program.data.data);
  if (!data) throw new Error('The check-in programme is not known.');
  return data;
}

const refresh = () => void refreshLoyalty('dailyLogin', 'customer', 'history', 'reward');

/** The check-in in doubt when it has counted. The programme names the gift, though not what it is worth. */
async function findLost(customerId: string): Promise<CheckIn | undefined> {
  const { earnedToday, earnedReward, program } = await readProgram(customerId);
  doubted = '';
  if (!earnedToday) return undefined;
  refresh();
  const { id } = earnedReward?.rewardSetting ?? {};
  const gift = recordsOf<LoyaltyDailyReward>(program?.rewardSettings).find((day) => day.id === id);
  if (!gift?.title) return { message: translator.t('integrations:toast_daily_app_login_success') };
  const gift_title = gift.title;
  return {
    gain: { reward: { title: gift_title, type: gift.type } },
    message: translator.t('integrations:modal_daily_check_in_greeting_body', { gift_title }),
  };
}

async function earn(customerId: string): Promise<CheckIn | undefined> {
  if (doubted === customerId) {
    const lost = await findLost(customerId);
    if (lost) return lost;
  }
  const known = knownProgram(customerId);
  if (known?.earnedToday) {
    const { earnedToday } = await readProgram(customerId, FRESH).catch(() => known);
    if (earnedToday) {
      const message = translator.t('integrations:toast_daily_app_login_tomorrow');
      toast.show({ message, variant: 'toast', duration: 1200 });
      return undefined;
    }
  }
  try {
    const answer = await loyaltyApi.completeEarnLoyaltyDailyLogin({ customerId });
    showEarned(customerId);
    refresh();
    return { gain: recordOf<LoyaltyGain>(answer.data.data) };
  } catch (error) {
    if (isRefusal(error)) refresh();
    else {
      doubted = customerId;
      const lost = await findLost(customerId);
      if (lost) return lost;
    }
    throw error;
  }
}

let current: Promise<CheckIn | undefined> | undefined;

/**
 * Earns today's gift; nothing when there was none to earn. One wish is one check-in: presses while one is
 * under way send nothing, and one whose answer got lost is looked for in the programme before the next.
 */
export async function checkIn(): Promise<CheckIn | undefined> {
  const customerId = String(getCustomer().id ?? '');
  if (!customerId) {
    navigateLoginScreen();
    return undefined;
  }
  if (current) return undefined;
  current = earn(customerId).catch((error) => {
    const reason = error instanceof LoyaltyRefusal && error.message;
    const message = reason || translator.t('integrations:daily_login_success_toast_error');
    toast.show({ message, variant: 'danger' });
    return undefined;
  });
  try {
    return await current;
  } finally {
    current = undefined;
  }
}
