import type { AxiosResponse } from 'axios';
import { translator } from '@/i18n/translator';
import type { ProxyBody } from '@/services/clients/integrationProxyClient';
import { queryClient } from '@/services/clients/queryClient';
import { getCustomer } from '@/stores/appStore';
import { toast } from '@/stores/toast';
import { recordOf } from '@/utils/records';
import { isRefusal, loyaltyApi, LoyaltyRefusal } from './loyaltyApi';
import { loyaltyQueryKeys } from './loyaltyQueryService';
import { refreshLoyalty } from './refreshLoyalty';
import type { LoyaltyCustomerInfo } from './types';

export interface Redemption {
  redemptionId: number | string;
  rewardValue: number;
  spendingValue: number;
}
type CustomerAnswer = AxiosResponse<ProxyBody<LoyaltyCustomerInfo | null>>;

/** The latest redemption whose answer got lost: whether it counted shows in the balance. */
let doubt: { customerId: string; redemptionId: unknown; before: number } | undefined;

/** Whatever invitation the customer's record was asked for with. */
const recordKey = (customerId: string) => loyaltyQueryKeys.getLoyaltyCustomerInfo({ customerId });

const pointsOf = (answer?: CustomerAnswer) => answer?.data?.data?.points;
const knownBalance = (customerId: string) =>
  queryClient
    .getQueriesData<CustomerAnswer>({ queryKey: recordKey(customerId) })
    .map(([, answer]) => pointsOf(answer))
    .find((points) => points !== undefined);

async function readBalance(customerId: string) {
  const points = pointsOf(await loyaltyApi.getLoyaltyCustomerInfo({ customerId }));
  if (points === undefined) throw new Error('The balance is not known.');
  showBalance(customerId, points);
  return points;
}

const showBalance = (customerId: string, points: number) =>
  queryClient.setQueriesData<CustomerAnswer>({ queryKey: recordKey(customerId) }, (answer) =>
    answer?.data?.data
      ? { ...answer, data: { ...answer.data, data: { ...answer.data.data, points } } }
      : answer,
  );

/** Whether the redemption in doubt is the wished one and has counted. Fails when nobody can tell. */
async function hasCounted(customerId: string, { redemptionId }: Redemption) {
  if (doubt?.customerId !== customerId) return false;
  const { before, redemptionId: doubted } = doubt;
  const isSpent = (await readBalance(customerId)) < before;
  return isSpent && doubted === redemptionId;
}

async function spend(wish: Redemption) {
  const customerId = String(getCustomer().id ?? '');
  if (await hasCounted(customerId, wish)) return;
  doubt = undefined;
  const before = knownBalance(customerId) ?? (await readBalance(customerId));
  try {
    const answer = await loyaltyApi.createLoyaltyRedemption({ customerId, ...wish });
    if (!recordOf(answer.data)) throw new Error('The answer is a page.');
    showBalance(customerId, before - wish.spendingValue);
  } catch (error) {
    if (isRefusal(error)) throw error;
    doubt = { customerId, redemptionId: wish.redemptionId, before };
    if (!(await hasCounted(customerId, wish))) throw error;
  }
}

async function redeem(wish: Redemption) {
  try {
    await spend(wish);
  } catch (error) {
    const reason = error instanceof LoyaltyRefusal && error.message;
    const message = reason || translator.t('integrations:redeem_error');
    toast.show({ message, variant: 'danger' });
    throw error;
  }
  doubt = undefined;
  toast.show({ message: translator.t('integrations:toast_points_redeemed'), variant: 'success' });
  void refreshLoyalty('customer', 'history', 'reward');
}

let current: Promise<void> | undefined;

/**
 * Spends points on a code. One wish is one redemption: presses while it is under way join it, and one whose
 * answer got lost is looked for in the balance before anything is spent again.
 */
export const redeemPoints = (wish: Redemption) =>
  (current ??= redeem(wish).finally(() => {
    current = undefined;
  }));
