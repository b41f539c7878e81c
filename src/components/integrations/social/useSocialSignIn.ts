import { translator } from '@/i18n/translator';
import { FailedRead } from '@/services/clients/answer';
import { runMutation } from '@/services/clients/runMutation';
import {
  errorsOf,
  isToldWhy,
  limitErrorsOf,
  showCustomerErrors,
} from '@/services/customer/customerErrors';
import { customerQueryService } from '@/services/customer/customerQueryService';
import { enterSession } from '@/services/customer/enterSession';
import { handleResponseRegister } from '@/services/customer/register';
import { handleLogin } from '@/services/customer/signIn';
import { toast } from '@/stores/toast';
import { textOf } from '@/utils/records';
import { useOnce } from '@/utils/once';
import { addShopifyPrefix } from '@/utils/shopifyId';

type Message = Record<string, unknown>;

/** Opens the account that the provider's sign-in has brought into being. */
async function activate({ id, token, password }: Message) {
  const customer = await enterSession(async () => {
    const answer = await runMutation(customerQueryService.customerActivate(), {
      id: addShopifyPrefix(String(id), { type: 'customer' }),
      token: textOf(token),
      password: textOf(password),
    });
    const result = answer.data?.data?.customerActivate;
    showCustomerErrors([...errorsOf(result), ...limitErrorsOf(answer)]);
    const customerAccessToken = result?.customerAccessToken?.accessToken;
    if (!result?.customer || !customerAccessToken) throw new FailedRead(answer);
    return { customerAccessToken };
  });
  handleResponseRegister(customer);
}

/** What a message of the bridge asks for: an account to open, or somebody to sign in. */
function signInOf(message: Message) {
  const [email, password] = [textOf(message.email), textOf(message.password)];
  if (message.name === 'activate') return () => activate(message);
  return email && password ? () => handleLogin({ email, password }) : undefined;
}

const whoIsIn = ({ name, id, email }: Message) => [name, id, email];

/** Signs in whom the bridge names; whoever could not be signed in hears of it. */
export const useSocialSignIn = (onSuccess: () => void) =>
  useOnce(async (message: Message) => {
    const signIn = signInOf(message);
    if (!signIn) return;
    try {
      await signIn();
      onSuccess();
    } catch (error) {
      if (!isToldWhy(error))
        toast.show({ variant: 'danger', message: translator.t('account:login_failed') });
    }
  }, whoIsIn);
