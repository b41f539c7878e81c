import { isAxiosError } from 'axios';
import { FailedRead } from '@/services/clients/answer';
import { integrationProxyClient } from '@/services/clients/integrationProxyClient';
import { isRefusedRequest } from '@/services/clients/sendOnce';
import { recordOf } from '@/utils/records';
import { loyaltyServicePrepareParams } from './loyaltyApp';
import type * as Loyalty from './types';

type Values = Record<string, unknown>;
interface OfCustomer extends Values {
  /** A Shopify id, with or without its prefix; empty for guests. */
  customerId?: string;
}
export interface PageOfCustomer extends OfCustomer {
  page?: number;
  perPage?: number;
}

/** The app did not do what it was asked for, and says so. */
export class LoyaltyRefusal extends Error {}

/** A clear no. After any other failure of a call that changes something it may have counted all the same. */
export const isLoyaltyRefusal = (error: unknown) =>
  error instanceof LoyaltyRefusal || isRefusedRequest(error);

/** Too many have asked at once: nothing happened yet, and the same may be asked for a little later. */
export const isBusy = (error: unknown) => isAxiosError(error) && error.response?.status === 429;

/** A no that will stay one. */
export const isFinalNo = (error: unknown) => isLoyaltyRefusal(error) && !isBusy(error);

interface Call {
  path: string;
  customerId?: string;
  /** Whether the customer's id goes along. */
  isOfCustomer?: boolean;
  query?: Values;
  method?: 'GET' | 'POST' | 'PUT';
  body?: unknown;
  /** Milliseconds to wait for an answer. */
  timeout?: number;
  /** Only this app has it. */
  only?: 'vellmark';
}

async function call<Data>({ path, customerId, isOfCustomer = true, query, only, ...rest }: Call) {
  const { id, currentIntegration } = loyaltyServicePrepareParams({ customerId });
  // Nobody asked for more than the app has: the caller does without, and there is nothing to tell.
  if (only && currentIntegration !== only) return Promise.reject();
  const answer = await integrationProxyClient.request<Data>({
    url: `loyalty/v2/${currentIntegration}/${path}`,
    method: rest.method ?? 'GET',
    data: rest.body,
    ...(rest.timeout && { timeout: rest.timeout }),
    params: isOfCustomer ? { id, ...query } : query,
  });
  // a web page in the answer's place is none
  if (!recordOf(answer.data)) throw new FailedRead(answer);
  // A refusal comes with the status of a success; its text is for people to read.
  const { status, message } = answer.data as { status?: unknown; message?: string };
  if (status === false) throw new LoyaltyRefusal(message ?? '');
  return answer;
}

const needed = <Data>(customerId: string | undefined, run: () => Promise<Data>) =>
  customerId ? run() : Promise.reject<Data>();

const readOf =
  <Data>(path: string, only?: 'vellmark') =>
  ({ customerId, ...query }: PageOfCustomer, timeout?: number) =>
    call<Data>({ path, customerId, query, only, timeout });

/** Milliseconds: what people see of the programme waits for who they are. */
export const RECORD_WAITS = 10_000;

/** The loyalty app behind the proxy: one function a call. Failures reach the caller. */
export const loyaltyApi = {
  getLoyaltyShopData: (query: Values = {}) =>
    call<Loyalty.LoyaltyShopData>({ path: 'shop/settings', isOfCustomer: false, query }),
  getLoyaltyCustomerInfo: ({ customerId, ...query }: OfCustomer, timeout = RECORD_WAITS) =>
    needed(customerId, () =>
      call<Loyalty.LoyaltyCustomerInfo>({
        path: 'customer/info',
        customerId,
        query,
        timeout,
      }),
    ),
  getLoyaltyVipTier: (params: OfCustomer) =>
    needed(params.customerId, () =>
      readOf<Loyalty.LoyaltyVipTier>('customer/vip-tier/info')(params),
    ),
  getLoyaltyEarningPoint: readOf<Loyalty.LoyaltyEarningRule[]>('customer/earning/list'),
  completeLoyaltyEarningPoint: ({ id, ...body }: Loyalty.LoyaltyEarningCompletion) =>
    call<Loyalty.LoyaltyGain>({
      path: 'customer/earning/complete',
      method: 'POST',
      customerId: id,
      body,
    }),
  getLoyaltyPurchasedPoints: (body: Loyalty.LoyaltyPurchasedPointsRequest) =>
    call<Loyalty.LoyaltyPurchasedPoints>({
      path: 'customer/earning/get-purchased-points',
      method: 'POST',
      isOfCustomer: false,
      body,
    }),
  getLoyaltyHistory:
    readOf<Loyalty.LoyaltyPagedList<Loyalty.LoyaltyHistoryEntry>>('customer/histories'),
  getLoyaltyRedemption: readOf<Loyalty.LoyaltyRedemption[]>('customer/redemption/list'),
  createLoyaltyRedemption: ({
    customerId,
    ...body
  }: {
    customerId: string;
    redemptionId: number | string;
    rewardValue?: number;
    spendingValue?: number;
  }) => call({ path: 'customer/redemption/create-discount', method: 'POST', customerId, body }),
  getLoyaltyReward: readOf<Loyalty.LoyaltyPagedList<Loyalty.LoyaltyReward>>('customer/rewards'),
  getLoyaltyReferralReward: readOf<Loyalty.LoyaltyReferralReward>('referral/rewards', 'vellmark'),
  getLoyaltyReferralSettings: (query: Values) =>
    call<Loyalty.LoyaltyReferralSettings>({
      path: 'referral/settings',
      isOfCustomer: false,
      query,
      only: 'vellmark',
    }),
  updateLoyaltyDailyLoginReferralCode: ({
    customerId,
    code,
  }: {
    customerId: string;
    code: string;
  }) =>
    call<{ code?: string }>({
      path: 'customer/referral-code',
      method: 'PUT',
      customerId,
      body: { code },
    }),
  getLoyaltyBestCampaign: (query: Values) =>
    call<Loyalty.LoyaltyBestCampaign | null>({
      path: 'shop/campaigns/best',
      isOfCustomer: false,
      query,
      only: 'vellmark',
    }),
  getLoyaltyDailyLoginData: readOf<Loyalty.LoyaltyDailyLoginData>(
    'gamify/daily-login/program',
    'vellmark',
  ),
  completeEarnLoyaltyDailyLogin: ({ customerId }: OfCustomer) =>
    call<Loyalty.LoyaltyGain>({ path: 'gamify/daily-login/earn', method: 'POST', customerId }),
  getLoyaltySpinWheelData: readOf<Loyalty.LoyaltySpinWheelProgram>('gamify/spin-wheel/program'),
  completeEarnLoyaltySpinWheel: ({ customerId }: OfCustomer) =>
    call<Loyalty.LoyaltyGain>({ path: 'gamify/spin-wheel/earn', method: 'POST', customerId }),
  getLoyaltySpinWheelHistory: readOf<Loyalty.LoyaltyPagedList<Loyalty.LoyaltyHistoryEntry>>(
    'gamify/spin-wheel/histories',
  ),
  getLoyaltyStreakGame: ({ id, ...query }: { id: string } & Values) =>
    call<Loyalty.LoyaltyStreakGameProgram>({
      path: 'gamify/order-streak/program',
      customerId: id,
      query,
    }),
  earnLoyaltyStreakGame: ({ id, ...query }: { id: string } & Values) =>
    call<Loyalty.LoyaltyGain>({
      path: 'gamify/order-streak/earn',
      method: 'POST',
      customerId: id,
      query,
    }),
};
