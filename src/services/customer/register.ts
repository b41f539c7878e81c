import { FailedRead } from '@/services/clients/answer';
import { runMutation } from '@/services/clients/runMutation';
import { notificationQueryService } from '@/services/notifications/notificationQueryService';
import type { Customer } from '@/stores/appStore';
import { eventManager } from '@/tracking/eventManager';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import type { NewCustomer } from './customerApi';
import { errorsOf } from './customerErrors';
import { customerQueryService } from './customerQueryService';
import { handleLogin } from './signIn';
import { welcome } from './welcome';

/** Tells the shop of a new customer, whichever way the account came to be. */
function announce(customer: Partial<Customer>) {
  const user_id = cleanShopifyPrefix(customer.id);
  void runMutation(notificationQueryService.customerSignupNotification(), { user_id });
  eventManager.trackRegisterSuccess(customer);
}

/**
 * Makes an account and signs in. Fails with Shopify's errors, or with none when there was no answer. An
 * account that was made is one, whatever became of the sign-in after it: `isSignedIn` tells.
 */
export async function handleRegister({
  referralCode,
  ...input
}: NewCustomer & { referralCode?: string }) {
  const answer = await runMutation(customerQueryService.customerRegister(), input);
  const result = answer.data?.data?.customerCreate;
  const customer = result?.customer;
  if (!customer) throw result ? errorsOf(result) : new FailedRead(answer);
  announce(customer);
  const { email, password } = input;
  const isSignedIn = await handleLogin({ email, password, referralCode }).then(
    () => true,
    () => false,
  );
  void welcome();
  return { ...customer, isSignedIn };
}

/** For an account that was made elsewhere; its customer is signed in already. */
export function handleResponseRegister(customer: Partial<Customer>) {
  announce(customer);
  void welcome();
}
