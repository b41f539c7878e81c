import type { AxiosResponse } from 'axios';
import { translator } from '@/i18n/translator';
import type { ProxyBody } from '@/services/clients/integrationProxyClient';
import { queryClient } from '@/services/clients/queryClient';
import { getCustomer } from '@/stores/appStore';
import { toast } from '@/stores/toast';
import { recordOf } from '@/utils/records';
import { isRefusal, loyaltyApi } from './loyaltyApi';
import { loyaltyQueryService } from './loyaltyQueryService';
import { refreshLoyalty } from './refreshLoyalty';
import type { LoyaltyGain, LoyaltySpinWheelProgram } from './types';

type Program = AxiosResponse<ProxyBody<LoyaltySpinWheelProgram>>;

/** The latest spin whose answer got lost: whether it counted shows in the spins that are left. */
let doubt: { customerId: string; before: number } | undefined;

const keyOf = (customerId: string) =>
  loyaltyQueryService.getLoyaltySpinWheelData({ customerId }).queryKey;
export const turnsOf = (program?: LoyaltySpinWheelProgram | null) => Number(program?.turns) || 0;

/** Whether the spin in doubt has counted. Fails when nobody can tell; the doubt stays. */
async function hasCounted(customerId: string) {
  if (doubt?.customerId !== customerId) return false;
  const { before } = doubt;
  const program = await loyaltyApi.getLoyaltySpinWheelData({ customerId });
  if (!recordOf(program.data.data)) throw new Error('The spins left are not known.');
  queryClient.setQueryData<Program>(keyOf(customerId), program);
  doubt = undefined;
  if (turnsOf(program.data.data) >= before) return false;
  toast.show({ message: translator.t('integrations:spin_wheel_answer_lost') });
  void refreshLoyalty('customer', 'history', 'reward', 'spinWheel');
  return true;
}

async function spin(): Promise<LoyaltyGain | undefined> {
  const customerId = String(getCustomer().id ?? '');
  if (await hasCounted(customerId)) return undefined;
  const program = queryClient.getQueryData<Program>(keyOf(customerId));
  const before = turnsOf(program?.data.data);
  if (!program || before < 1) {
    toast.show({ message: translator.t('integrations:no_spins_left') });
    return undefined;
  }
  try {
    const answer = await loyaltyApi.completeEarnLoyaltySpinWheel({ customerId });
    const gain = recordOf<LoyaltyGain>(answer.data.data);
    if (!gain) throw new Error('Nobody knows what was drawn.');
    const data = { ...program.data, data: { ...program.data.data, turns: before - 1 } };
    queryClient.setQueryData<Program>(keyOf(customerId), { ...program, data });
    return gain;
  } catch (error) {
    if (isRefusal(error)) {
      void refreshLoyalty('spinWheel');
      return undefined;
    }
    doubt = { customerId, before };
    await hasCounted(customerId);
    return undefined;
  }
}

let current: Promise<LoyaltyGain | undefined> | undefined;

/**
 * Has the loyalty app draw a prize; nothing when it drew none. One wish is one spin: as long as one has no answer
 * there is no other, and one whose answer got lost is looked for in the spins left before the next.
 */
export function drawPrize(): Promise<LoyaltyGain | undefined> {
  if (current) return Promise.resolve(undefined);
  current = spin()
    .catch(() => undefined)
    .finally(() => {
      current = undefined;
    });
  return current;
}
