import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { queryClient } from '@/services/clients/queryClient';
import { useAppStore } from '@/stores/appStore';
import { useUtilsStore } from '@/stores/utilsStore';
import { useDemoShop } from '@/testing/demoShop';
import { CustomerSubscription } from './CustomerSubscription';

useDemoShop();
const pages = () => screen.root?.findAllByType('WebView' as never) ?? [];

test('a sign-out also ends the session at the shop’s accounts, with the token that it empties', async () => {
  const { setAppStore, resetCustomer } = useAppStore.getState();
  setAppStore({ customerHeadless: { accessToken: 'a', refreshToken: 'r', id_token: 'id 1' } });
  render(
    <QueryClientProvider client={queryClient}>
      <CustomerSubscription />
    </QueryClientProvider>,
  );
  await act(async () => {});
  act(() => {
    useUtilsStore.getState().setUtilsStore({ isLogoutHeadless: true });
    resetCustomer();
  });
  expect(pages()[0]?.props.source.uri).toMatch(/\/64210000001\/auth\/logout\?id_token_hint=id\+1$/);

  act(() => pages()[0]?.props.onLoad());
  expect(useUtilsStore.getState().isLogoutHeadless).toBe(false);
  expect(screen.toJSON()).toBeNull();
});
