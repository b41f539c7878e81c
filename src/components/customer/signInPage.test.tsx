import { act, fireEvent, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { getCustomer } from '@/stores/appStore';
import { useDemoShop } from '@/testing/demoShop';
import { newTokens, personByEmail } from '../../../demo/accounts/people';
import { LoginHeadlessScreen } from './LoginHeadlessScreen';

const demo = useDemoShop();

test('a sign-in page that ends without a token has signed nobody in; the next try may', async () => {
  const onSuccess = jest.fn(() => expect(getCustomer().email).toBe('ada@quenlo.test'));
  await renderAsync(<LoginHeadlessScreen onSuccess={onSuccess} />);
  const endWith = async (answer: Record<string, string>) => {
    const page = await waitFor(() => screen.UNSAFE_getByType('WebView' as never));
    const url = `quenlo://authorize?${new URLSearchParams(answer)}`;
    await act(async () => {
      expect(page.props.onShouldStartLoadWithRequest({ url })).toBe(false);
    });
  };
  await endWith({ error: 'access_denied' });
  expect(onSuccess).not.toHaveBeenCalled();
  await act(async () => fireEvent.press(screen.getByText('Try again')));
  await endWith(newTokens(personByEmail('ada@quenlo.test')!));
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  expect(demo.requests({ path: 'customer-account/install' })).toHaveLength(2);
});
