import { runMutation } from '@/services/clients/runMutation';
import { useAppStore } from '@/stores/appStore';
import { getShopInfo } from '@/stores/shopInfo';
import { customerQueryService } from './customerQueryService';
import { getCustomerAccessToken, isNewAccountShop } from './customerSession';
import { loginCustomerHeadlessCallback } from './signIn';
import { handleLogout } from './signOut';

/** An answer that arrives after a sign-out, or another sign-in, belongs to nobody. */
async function renewPasswordSession() {
  const old = getCustomerAccessToken();
  if (!old) return;
  const options = customerQueryService.customerRenewAccessToken();
  const answer = await runMutation(options, { customerAccessToken: old });
  const result = answer.data?.data?.customerAccessTokenRenew;
  if (!result || getCustomerAccessToken() !== old) return;
  const customerAccessToken = result.customerAccessToken?.accessToken;
  if (result.userErrors?.length) await handleLogout();
  else if (customerAccessToken) useAppStore.getState().setCustomer({ customerAccessToken });
}

async function renewAccountSession() {
  const old = useAppStore.getState().customerHeadless.refreshToken;
  if (!old) return;
  const options = customerQueryService.customerHeadlessRefreshToken();
  const tokens = (await runMutation(options, undefined)).data?.data;
  const isStillSignedIn = useAppStore.getState().customerHeadless.refreshToken === old;
  if (tokens && isStillSignedIn) loginCustomerHeadlessCallback(tokens);
}

/** Renews the shopper's token at the start. Only the new accounts have to be waited for. */
export async function handleRenewAccessToken() {
  if (isNewAccountShop(getShopInfo())) await renewAccountSession();
  else void renewPasswordSession();
}
