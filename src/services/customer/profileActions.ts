import { translator } from '@/i18n/translator';
import { markPlace } from '@/routing/markPlace';
import { goBack } from '@/routing/navigate';
import { showNoAnswer } from '@/services/cart/cartMessages';
import { FailedRead, type Answer } from '@/services/clients/answer';
import { runMutation } from '@/services/clients/runMutation';
import { toast } from '@/stores/toast';
import { errorsOf, showCustomerErrors } from './customerErrors';
import { customerQueryService, unify } from './customerQueryService';
import { currentToken, getCustomerAccessToken } from './customerSession';
import type { CustomerChange, MarketingBody } from './profileApi';
import { showChange } from './readCustomer';

interface UpdateOptions {
  isShowToast?: boolean;
  /** Leaves the screen when it has worked, if the customer is still there. */
  isNavigate?: boolean;
}

/** Changes the customer's own data. Fails with Shopify's errors, or with none when there was no answer. */
export async function handleUpdateCustomer({
  isShowToast = true,
  isNavigate = true,
  ...customer
}: CustomerChange & UpdateOptions) {
  const isStillHere = markPlace();
  const customerAccessToken = getCustomerAccessToken();
  const options = customerQueryService.customerUpdate();
  const answer = await runMutation(options, { customer, customerAccessToken });
  const result = answer.data?.data?.customerUpdate;
  const errors = errorsOf(result);
  if (!result?.customer || errors.length > 0) {
    if (isShowToast && errors.length > 0) showCustomerErrors(errors);
    else if (isShowToast) showNoAnswer();
    throw errors.length > 0 ? errors : new FailedRead(answer);
  }
  // who has signed out in the meantime must not come back
  if (currentToken(customerAccessToken)) void showChange(unify(result.customer));
  if (isShowToast)
    toast.show({ variant: 'success', message: translator.t('account:toast_success') });
  if (isNavigate && isStillHere()) goBack();
  return answer.data!;
}

interface Subscriber {
  customerAccessToken?: string;
}

/** The new accounts answer with the address and its state; the record shows it at once. */
function remember(answer: Answer<MarketingBody>, token: string) {
  const [payload] = Object.values(answer.data?.data ?? {});
  const { emailAddress } = payload ?? {};
  if (emailAddress && currentToken(token)) void showChange({ emailAddress });
}

/** News by e-mail. Fails when nobody is signed in. */
export async function handleSubscribeEmailMarketing(subscriber: Subscriber) {
  const token = getCustomerAccessToken();
  const options = customerQueryService.customerEmailMarketingSubscribe();
  const answer = await runMutation(options, subscriber);
  remember(answer, token);
  return answer;
}

export async function handleUnsubscribeEmailMarketing(subscriber: Subscriber) {
  const token = getCustomerAccessToken();
  const options = customerQueryService.customerEmailMarketingUnsubscribe();
  const answer = await runMutation(options, subscriber);
  remember(answer, token);
  return answer.data;
}
