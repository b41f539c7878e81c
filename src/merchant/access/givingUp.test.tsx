import NiceModal from '@ebay/nice-modal-react';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CONFIG } from '@/config/config';
import { navigateNow } from '@/routing/navigate';
import { navigationRef } from '@/routing/navigationRef';
import { switchQueries } from '@/services/clients/queryClient';
import { useAdminBrandingStore } from '@/stores/adminBranding';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { comeToRest } from '@/testing/comeToRest';
import { merchantsShop } from '@/testing/demoMerchant';
import { useDemoShop } from '@/testing/demoShop';
import { drawApp, press } from '@/testing/drawApp';
import { holdAnswers } from '@/testing/holdAnswers';
import { hosts } from '../../../demo/hosts';
import { BrandingScreen } from '../design/branding/BrandingScreen';
import { brandingDocument } from '../design/branding/brandingDocument';
import { ListAppPreviewScreen } from './ListAppPreviewScreen';
import { PreviewLoginSheet } from './PreviewLoginSheet';
import { PreviewScreen } from './PreviewScreen';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/openSheets'));
NiceModal.register('PreviewLoginSheet', PreviewLoginSheet);

const demo = useDemoShop({ started: false });
const Root = createNativeStackNavigator();
const Side = createNativeStackNavigator();
const MerchantSide = () => (
  <Side.Navigator>
    <Side.Screen name="PreviewScreen" component={PreviewScreen} />
    <Side.Screen name="AdminBottomNavigator">{() => null}</Side.Screen>
    <Side.Screen name="ListAppPreviewScreen" component={ListAppPreviewScreen} />
    <Side.Screen name="BrandingScreen" component={BrandingScreen} />
    <Side.Screen name="AuthenticateEmailScreen">{() => null}</Side.Screen>
  </Side.Navigator>
);

beforeEach(async () => {
  jest.replaceProperty(CONFIG, 'SHOPIFY_DOMAIN', '');
  switchQueries(true);
  const previewList = [hosts.shop, hosts.garden].map(merchantsShop);
  useShopAdminStore.setState({ shopAdminPreview: previewList[0] });
  useShopPreviewStore.setState({ shopPreview: null, previewList });
  await drawApp(
    <Root.Navigator screenOptions={{ headerShown: false }}>
      <Root.Screen name="PreviewNavigator" component={MerchantSide} />
      <Root.Screen name="CameraScreen">{() => null}</Root.Screen>
      <Root.Screen name="SplashScreen">{() => null}</Root.Screen>
    </Root.Navigator>,
  );
});
afterEach(() => jest.restoreAllMocks());

const go = (name: 'ListAppPreviewScreen' | 'BrandingScreen') => {
  act(() => navigateNow('AdminBottomNavigator'));
  act(() => navigateNow(name));
};
const back = () => act(() => navigationRef.goBack());
/** Once the camera opens: right after the press of an earlier test none counts. */
const scan = () =>
  waitFor(() => {
    fireEvent.press(screen.getByText('Scan now'));
    expect(navigationRef.getCurrentRoute()?.name).toBe('CameraScreen');
  });

test.each([
  [
    'the list of shops is closed',
    'shops/detail',
    async () => {
      go('ListAppPreviewScreen');
      await press(hosts.garden);
    },
    back,
  ],
  ['"Scan now" is pressed while a shop opens', 'shops/detail', () => press('Edit'), scan],
  ['"Scan now" is pressed while a preview opens', 'init-info', () => press('Preview'), scan],
  [
    'an editor is left while its preview opens',
    'init-info',
    async () => {
      go('BrandingScreen');
      await press('Preview');
    },
    back,
  ],
  [
    'the sign-in is closed while a code is sent',
    'send-otp',
    async () => {
      act(() => void NiceModal.show('PreviewLoginSheet', { shopifyDomain: hosts.garden }));
      await press('Continue with email');
    },
    () => press('Not now'),
  ],
])('nothing changes any more once %s', async (_case, path, ask, giveUp) => {
  await brandingDocument.ready();
  useAdminBrandingStore.getState().setBrandingDraft({ app_name: 'Linden' });
  const letGo = holdAnswers(path);
  await ask();
  await waitFor(() => expect(demo.requests({ path })).toHaveLength(1));
  await giveUp();
  const place = navigationRef.getCurrentRoute()?.name;
  letGo();
  await act(() => comeToRest());
  expect(navigationRef.getCurrentRoute()?.name).toBe(place);
  expect(useShopAdminStore.getState().shopAdminPreview?.shopDomain).toBe(hosts.shop);
  expect(useShopPreviewStore.getState().shopPreview).toBeNull();
});

test('a shop that does not answer keeps nobody from the others: the list is closed and opened anew', async () => {
  demo.rule({ path: 'shops/detail', silent: true, times: 1 });
  go('ListAppPreviewScreen');
  await press(hosts.garden);
  await waitFor(() => expect(demo.requests({ path: 'shops/detail' })).toHaveLength(1));
  back();
  act(() => navigateNow('ListAppPreviewScreen'));
  const row = { name: hosts.garden, disabled: false };
  fireEvent.press(await screen.findByRole('button', row));
  await waitFor(() =>
    expect(useShopAdminStore.getState().shopAdminPreview?.shopDomain).toBe(hosts.garden),
  );
});

test('who hands a shop back goes on with one that they are signed in to', async () => {
  const [linden, moss] = useShopPreviewStore.getState().previewList;
  const kumo = { ...merchantsShop(hosts.kumo), accessToken: '' };
  useShopPreviewStore.setState({ previewList: [kumo, linden!, moss!] });
  go('ListAppPreviewScreen');
  fireEvent.press(await screen.findByLabelText('Remove'));
  await press('Remove');
  await waitFor(() =>
    expect(useShopAdminStore.getState().shopAdminPreview?.shopDomain).toBe(hosts.garden),
  );
});
