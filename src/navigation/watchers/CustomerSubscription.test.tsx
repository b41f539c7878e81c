import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { LoginHeadlessScreen } from '@/components/customer/LoginHeadlessScreen';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { protectedStorage } from '@/platform/protectedStorage';
import { queryClient } from '@/services/clients/queryClient';
import { handleLoginWithTokens } from '@/services/customer/signIn';
import { handleLogout } from '@/services/customer/signOut';
import { getCustomer } from '@/stores/appStore';
import { useOwedSignOuts } from '@/stores/owedSignOuts';
import { quickenPauses } from '@/testing/demoCart';
import { useDemoShop } from '@/testing/demoShop';
import { newTokens, personByEmail } from '../../../demo/accounts/people';
import { hosts } from '../../../demo/hosts';
import { CustomerSubscription } from './CustomerSubscription';

const demo = useDemoShop();
quickenPauses();
const tokensOf = (name: string) => newTokens(personByEmail(`${name}@quenlo.test`)!);

interface Page {
  source: { uri: string };
  incognito?: boolean;
  onLoad?: () => void;
  onHttpError?: (event: object) => void;
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
}
const pages = (): Page[] =>
  screen.UNSAFE_queryAllByType('WebView' as never).map(({ props }) => props as Page);
const signOutPage = () => pages().find(({ source }) => source.uri.includes('/auth/logout?'));
const signInPage = () => pages().find(({ source }) => source.uri.includes('/oauth/authorize'));

/** What becomes of a sign-out page. As on a phone, an error page loads as well. */
async function endSignOut(end: 'loads' | 'fails' | 'hangs') {
  const page = await waitFor(() => {
    expect(signOutPage()).toBeDefined();
    return signOutPage()!;
  });
  await act(async () => {
    if (end === 'hangs') return;
    if (end === 'fails') page.onHttpError?.({ nativeEvent: { statusCode: 500 } });
    page.onLoad?.();
  });
  await waitFor(() => expect(signOutPage()).toBeUndefined());
  return page.source.uri;
}

beforeEach(() => useOwedSignOuts.setState({ pages: [] }));

const open = (isSigningIn: boolean) => (
  <QueryClientProvider client={queryClient}>
    <CustomerSubscription />
    {isSigningIn && <LoginHeadlessScreen />}
  </QueryClientProvider>
);

test.each([
  ['once the last customer is signed out', ['loads'], false],
  ['after a sign-out that fails once', ['fails', 'loads'], false],
  ['after one that hangs, as soon as it can be made up for', ['hangs', 'hangs', 'loads'], false],
  ['without old cookies where a sign-out is refused for good', ['fails', 'fails'], true],
] as const)('the accounts’ sign-in page opens %s', async (_case, [first, ...later], isPrivate) => {
  const ada = tokensOf('ada');
  await handleLoginWithTokens(ada);
  const { rerenderAsync } = await renderAsync(open(false));
  await act(handleLogout);
  expect(await endSignOut(first)).toMatch(
    new RegExp(`/64210000001/auth/logout\\?id_token_hint=${ada.id_token}$`),
  );
  // what is owed outlives the app, where tokens belong
  const kept = [protectedStorage, keyValueStorage].map((storage) => storage.get('owedSignOuts'));
  expect(kept.map((text) => text?.includes(ada.id_token) ?? false)).toEqual([
    first !== 'loads',
    false,
  ]);

  await rerenderAsync(open(true));
  for (const end of later) {
    expect(signInPage()).toBeUndefined();
    await endSignOut(end);
    if (end === 'hangs') fireEvent.press(await screen.findByText('Try again'));
  }
  await waitFor(() => expect(signInPage()).toBeDefined());
  expect(Boolean(signInPage()?.incognito)).toBe(isPrivate);
});

test('a customer whom the page knows and the app could not read is signed out there first', async () => {
  await renderAsync(open(true));
  await waitFor(() => expect(signInPage()).toBeDefined());
  demo.rule({ host: hosts.accounts, path: 'graphql', status: 500, times: 1 });
  const end = (name: string) =>
    act(async () => {
      const url = `quenlo://authorize?${new URLSearchParams(tokensOf(name))}`;
      signInPage()?.onShouldStartLoadWithRequest?.({ url });
    });
  await end('ada');
  fireEvent.press(await screen.findByText('Try again'));
  await endSignOut('loads');
  await waitFor(() => expect(signInPage()).toBeDefined());
  await end('grace');
  await waitFor(() => expect(getCustomer().firstName).toBe('Grace'));
  expect(useOwedSignOuts.getState().pages).toEqual([]);
});
