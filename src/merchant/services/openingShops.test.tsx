import NiceModal from '@ebay/nice-modal-react';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, renderHookAsync, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { areQueriesOn, queryClient, switchQueries } from '@/services/clients/queryClient';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { useShopInfoStore, type ShopInfo } from '@/stores/shopInfo';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { useUtilsStore } from '@/stores/utilsStore';
import { useDemoShop } from '@/testing/demoShop';
import { newToken } from '../../../demo/admin/access';
import type { Domain } from '../../../demo/data/shops';
import { hosts } from '../../../demo/hosts';
import { PreviewLoginSheet } from '../access/PreviewLoginSheet';
import { UpgradeAppDesignModal } from '../access/UpgradeAppDesignModal';
import { removeShop } from './removeShop';
import { useAdmin } from './useAdmin';

const demo = useDemoShop({ started: false });
const shopAdmin = () => useShopAdminStore.getState();

// only the preview's build holds them
NiceModal.register('PreviewLoginSheet', PreviewLoginSheet);
NiceModal.register('UpgradeAppDesignModal', UpgradeAppDesignModal);

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <BottomSheetModalProvider>
      <NiceModal.Provider>{children}</NiceModal.Provider>
    </BottomSheetModalProvider>
  </QueryClientProvider>
);

beforeEach(() => {
  switchQueries(false);
  useShopAdminStore.setState(useShopAdminStore.getInitialState());
  useShopPreviewStore.setState({ shopPreview: null, previewList: [] });
});

/** Opens shops as a signed-in merchant does, and tells how it went. */
async function signedIn() {
  const { result } = await renderHookAsync(useAdmin, { wrapper });
  return async (domain: Domain, access_token = newToken(domain)) => {
    const merchant = { shopDomain: domain, accessToken: access_token };
    useShopPreviewStore.getState().addToPreviewList(merchant);
    let outcome = '';
    void result.current.initialAdmin({ shopify_domain: domain, access_token }).then(
      () => (outcome = 'open'),
      (error: Error) => (outcome = error.message),
    );
    await waitFor(() => expect(outcome).not.toBe(''));
    return outcome;
  };
}

test('a shop that fails to open leaves detail and data of the open one alone', async () => {
  const open = await signedIn();
  await open(hosts.shop);
  queryClient.setQueryData(['shop', 'settings'], 'of Linden & Loft');
  demo.rule({ path: 'shops/detail', status: 500 });
  expect(await open(hosts.garden)).toContain('500');
  expect(shopAdmin().shopDetail?.shopify_domain).toBe(hosts.shop);
  expect(queryClient.getQueryData(['shop', 'settings'])).toBe('of Linden & Loft');
});

test('the next shop finds nothing of the one before', async () => {
  const open = await signedIn();
  await open(hosts.shop);
  queryClient.setQueryData(['shop', 'settings'], 'of Linden & Loft');
  useShopPreviewStore.setState({
    shopPreview: { shopDomain: hosts.shop, themeId: 1, mode: 'preview' },
  });
  useShopInfoStore.setState({ shopInfo: { plugins: [], shop: {} } as unknown as ShopInfo });
  useUtilsStore.setState({ previewDataMode: 'branding' });

  await open(hosts.garden);
  expect(shopAdmin().shopDetail?.shopify_domain).toBe(hosts.garden);
  expect(queryClient.getQueryData(['shop', 'settings'])).toBeUndefined();
  expect(useShopPreviewStore.getState().shopPreview).toBeNull();
  expect(useShopInfoStore.getState().shopInfo).toBeUndefined();
  expect(useUtilsStore.getState().previewDataMode).toBe('');
  expect(areQueriesOn()).toBe(true);
});

test('a shop goes by the name that it has now, in its tabs and on the list', async () => {
  useShopPreviewStore.getState().addToPreviewList({ shopDomain: hosts.shop, shopName: 'My Store' });
  await (
    await signedIn()
  )(hosts.shop);
  const [listed] = useShopPreviewStore.getState().previewList;
  expect([listed?.shopName, shopAdmin().shopAdminPreview?.shopName]).toEqual([
    'Linden & Loft',
    'Linden & Loft',
  ]);
});

test('of two shops opened at once the later one stands, whichever answer comes first', async () => {
  const open = await signedIn();
  demo.rule({ path: 'shops/detail', times: 1, delay: 300 });
  const outcomes = await Promise.all([open(hosts.shop), open(hosts.garden)]);
  expect(outcomes).toEqual(['given up', 'open']);
  expect(shopAdmin().shopAdminPreview?.shopDomain).toBe(hosts.garden);
});

test('a token that the server refuses brings the sign-in, for that shop', async () => {
  const open = await signedIn();
  expect(await open(hosts.garden, 'worn-out')).toBe('no token');
  fireEvent.press(await screen.findByText('Continue with email'));
  await waitFor(() => expect(demo.requests({ path: 'send-otp' })).toHaveLength(1));
  expect(demo.requests({ path: 'send-otp' })[0]?.query.shopify_domain).toBe(hosts.garden);
});

test.each([
  ['Try it first', hosts.harbor],
  ['Close', undefined],
])('a shop in the old design format opens after "%s": %s', async (answer, opened) => {
  const open = await signedIn();
  const end = open(hosts.harbor);
  fireEvent.press(await screen.findByText(answer));
  await end;
  expect(shopAdmin().shopAdminPreview?.shopDomain).toBe(opened);
});

test.each([200, 1000])(
  'who closes the question while a shop is moved stays where they are (%i ms)',
  async (delay) => {
    const open = await signedIn();
    await open(hosts.garden);
    demo.rule({ path: 'migrate-to-v3', delay });
    const end = open(hosts.harbor);
    fireEvent.press(await screen.findByText('Try it first'));
    fireEvent.press(screen.getByText('Close'));
    expect(await end).toBe('old design');
    await waitFor(() => expect(queryClient.isMutating()).toBe(0), { timeout: 3000 });
    expect(shopAdmin().shopAdminPreview?.shopDomain).toBe(hosts.garden);
  },
);

test('a removed shop takes its token along', async () => {
  const open = await signedIn();
  await open(hosts.shop);
  act(() => removeShop(hosts.shop));
  expect(JSON.stringify([useShopPreviewStore.getState(), shopAdmin()])).not.toContain('merchant-');
});
