import { queryClient } from '@/services/clients/queryClient';
import { runMutation } from '@/services/clients/runMutation';
import { notificationQueryService } from '@/services/notifications/notificationQueryService';
import { getCustomer, useAppStore, type CustomerHeadless } from '@/stores/appStore';
import { eventManager } from '@/tracking/eventManager';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { customerQueryService, unify } from './customerQueryService';
import { getCustomerAccessToken, replaceToken } from './customerSession';
import { handleLogout } from './signOut';

/** Time for the screens of whoever was here before to close, with all that was typed there. */
const oneMoment = () => new Promise((done) => setTimeout(done, 0));

const NO_ACCOUNT_TOKENS: CustomerHeadless = {
  accessToken: '',
  refreshToken: '',
  id_token: '',
};

interface NewSession {
  /** Of a sign-in with a password … */
  customerAccessToken?: string;
  /** … or on the page of the new customer accounts. */
  customerHeadless?: CustomerHeadless;
}

/**
 * Takes a shopper in. Who they are is read first: no screen meets a session without its customer, and a
 * sign-in that fails here leaves nothing behind.
 */
export async function enterSession({
  customerAccessToken = '',
  customerHeadless = NO_ACCOUNT_TOKENS,
}: NewSession) {
  const isHeadless = customerHeadless.accessToken !== '';
  const token = customerHeadless.accessToken || customerAccessToken;
  const answer = await queryClient.fetchQuery({
    ...customerQueryService.getCustomer(token, isHeadless),
    staleTime: 0,
  });
  const record = unify(answer.data.data.customer!);

  const before = getCustomer();
  if (before.id && before.id !== record.id) {
    void handleLogout();
    await oneMoment();
  } else if (before.id) {
    // the same customer goes on where their old token had run out
    replaceToken(getCustomerAccessToken(), token);
    replaceToken(before.customerAccessToken, customerAccessToken);
  }
  useAppStore.getState().setAppStore({
    customer: { ...record, customerAccessToken },
    customerHeadless,
  });
  if (record.email) eventManager.setUserId(record.email);
  if (isHeadless) {
    // cart and checkout ask for a token of their own; without an answer they get it later
    const exchange = customerQueryService.accessTokenCreate(token);
    await queryClient.fetchQuery(exchange).catch(() => undefined);
  }
  const user_id = cleanShopifyPrefix(record.id);
  // from now on this device gets this customer's messages, and no longer those of the one before
  void runMutation(notificationQueryService.updateUserIdNotification(), { user_id });
  return getCustomer();
}
