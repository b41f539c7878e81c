import { translator } from '@/i18n/translator';
import { FailedRead } from '@/services/clients/answer';
import { queryClient } from '@/services/clients/queryClient';
import { runMutation } from '@/services/clients/runMutation';
import { notificationQueryService } from '@/services/notifications/notificationQueryService';
import { getCustomer, useAppStore } from '@/stores/appStore';
import { useLoyaltyStore } from '@/stores/loyalty';
import { toast } from '@/stores/toast';
import { eventManager } from '@/tracking/eventManager';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import type { CustomerError } from './customerApi';
import { customerQueryService } from './customerQueryService';

export interface Credentials {
  email: string;
  password: string;
  /** Of the customer who sent the shopper here. */
  referralCode?: string;
}

function show({ code, message }: CustomerError) {
  const isUnknown = code === 'UNIDENTIFIED_CUSTOMER';
  toast.show({
    variant: 'danger',
    message: isUnknown ? translator.t('account:toast_invalid') : message,
  });
}

/** Signs in with e-mail and password; fails with the server's answer. */
export async function handleLogin({ email, password, referralCode }: Credentials) {
  const answer = await runMutation(customerQueryService.customerLogin(), { email, password });
  const result = answer.data?.data?.customerAccessTokenCreate;
  const errors = result?.customerUserErrors ?? [];
  errors.forEach(show);
  const customerAccessToken = result?.customerAccessToken?.accessToken;
  if (errors.length > 0 || !customerAccessToken) throw new FailedRead(answer);

  if (referralCode) {
    const payload = { code: referralCode, isOpen: true };
    useLoyaltyStore.getState().setReferral({ action: 'all', payload });
  }
  useAppStore.getState().setAppStore({ customer: { customerAccessToken } });
  await queryClient.fetchQuery({
    ...customerQueryService.getCustomer(customerAccessToken),
    staleTime: 0,
  });

  const customer = getCustomer();
  const user_id = cleanShopifyPrefix(customer.id);
  eventManager.trackLogin({ email: customer.email ?? '', user_id });
  void runMutation(notificationQueryService.updateUserIdNotification(), { user_id });
  return customer;
}

/** The address of the page on which shoppers of the new customer accounts sign in. */
export async function handleLoginCustomerHeadless() {
  const answer = await runMutation(customerQueryService.customerHeadlessLogin(), undefined);
  return answer.data?.data?.redirect_url;
}

export interface NewTokens {
  access_token?: string;
  id_token?: string;
  refresh_token?: string;
}

/** Takes over the tokens with which that page ends, or a renewal; what is missing stays as it was. */
export function loginCustomerHeadlessCallback({
  access_token,
  id_token,
  refresh_token,
}: NewTokens) {
  const { customerHeadless: known, setAppStore } = useAppStore.getState();
  setAppStore({
    customerHeadless: {
      accessToken: access_token || known.accessToken,
      id_token: id_token || known.id_token,
      refreshToken: refresh_token || known.refreshToken,
    },
  });
}
