import { act, fireEvent, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { getCustomer } from '@/stores/appStore';
import { WebView } from '@/platform/WebView';
import { useToasts } from '@/testing/demoCart';
import { useDemoShop } from '@/testing/demoShop';
import { webPage } from '@/testing/webPage';
import { newTokens, personByEmail } from '../../../demo/accounts/people';
import { LoginHeadlessScreen } from './LoginHeadlessScreen';

const demo = useDemoShop();
const toasts = useToasts();
const { mayOpen } = webPage();
const pageOpens = () => waitFor(() => screen.UNSAFE_getByType(WebView));

test('a sign-in page that ends without a token has signed nobody in; the next try may', async () => {
  const onSuccess = jest.fn(() => expect(getCustomer().email).toBe('ada@quenlo.test'));
  await renderAsync(<LoginHeadlessScreen onSuccess={onSuccess} />);
  const endWith = async (answer: Record<string, string>) => {
    await pageOpens();
    expect(await mayOpen(`quenlo://authorize?${new URLSearchParams(answer)}`)).toBe(false);
  };
  await endWith({ error: 'access_denied' });
  expect(onSuccess).not.toHaveBeenCalled();
  await act(async () => fireEvent.press(screen.getByText('Try again')));
  await endWith(newTokens(personByEmail('ada@quenlo.test')!));
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  expect(demo.requests({ path: 'customer-account/install' })).toHaveLength(2);
});

test('who would sign in with Google hears what works, once', async () => {
  await renderAsync(<LoginHeadlessScreen />);
  await pageOpens();
  const google = 'https://accounts.google.com/o/oauth2/v2/auth?client_id=1';
  const presses = await Promise.all([mayOpen(google), mayOpen(google)]);
  expect([...presses, toasts.length]).toEqual([false, false, 1]);
  expect(await mayOpen('https://accounts.quenlo.test/1/auth/code')).toBe(true);
});
