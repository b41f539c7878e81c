import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CONFIG } from '@/config/config';
import { translator } from '@/i18n/translator';
import { restart } from '@/platform/restart';
import { addToCart } from '@/services/cart/addToCart';
import { useAdminBrandingStore } from '@/stores/adminBranding';
import { useAppStore } from '@/stores/appStore';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { toast } from '@/stores/toast';
import { useUtilsStore } from '@/stores/utilsStore';
import { useDemoShop } from '@/testing/demoShop';
import { goods } from '@/testing/demoCart';
import { leaveScreen, openScreen } from '@/testing/openScreen';
import { hosts } from '../../../../demo/hosts';
import { SettingCurrencyScreen } from './SettingCurrencyScreen';
import { SettingLanguageScreen } from './SettingLanguageScreen';

jest.mock('@/platform/restart', () => ({ restart: jest.fn() }));
const demo = useDemoShop();
beforeEach(() => jest.mocked(restart).mockClear());
afterEach(() => jest.restoreAllMocks());

const choices = [
  ['language', SettingLanguageScreen, 'Deutsch', 'de'],
  ['country', SettingCurrencyScreen, 'Germany', 'en'],
] as const;

test.each(choices)('a new %s starts the app again', async (_name, Screen, choice) => {
  useUtilsStore.setState({ previewDataMode: '' });
  await openScreen(Screen);
  fireEvent.press(await screen.findByText(choice));
  await waitFor(() => expect(restart).toHaveBeenCalled());
});

test.each(choices)(
  'over a merchant’s unsaved changes a new %s is taken without that, and they stay',
  async (_name, Screen, choice, language) => {
    jest.replaceProperty(CONFIG, 'SHOPIFY_DOMAIN', '');
    useShopPreviewStore.setState({
      shopPreview: { shopDomain: hosts.shop, themeId: 1, mode: 'preview' },
    });
    useUtilsStore.setState({ previewDataMode: 'branding' });
    useAdminBrandingStore.getState().setBrandingDraft({ app_name: 'Unsaved' });
    await openScreen(Screen);
    const option = await screen.findByText(choice);
    const asked = () => demo.requests({ path: 'init-info' }).length;
    const before = asked();
    fireEvent.press(option);
    await waitFor(() => expect(asked()).toBe(before + 1));
    await waitFor(() => expect(translator.language).toBe(language));
    expect(useUtilsStore.getState().previewDataMode).toBe('branding');
    expect(useAdminBrandingStore.getState().brandingDraft.app_name).toBe('Unsaved');
    expect(restart).not.toHaveBeenCalled();
  },
);

test.each([
  [
    'starts the app again once the cart has moved there',
    ['Germany', 'Germany'],
    false,
    ['DE', 'EUR'],
  ],
  ['is the one that was tapped last', ['United States', 'Germany'], false, ['DE', 'EUR']],
  ['is dropped when somebody leaves sooner', ['Germany'], true, ['US', 'USD']],
])('a new country %s', async (_case, taps, isLeft, known) => {
  const move = 'cartBuyerIdentityUpdate';
  const stored = () => {
    const { countryCode, currencyCode } = useAppStore.getState();
    return [countryCode, currencyCode];
  };
  useUtilsStore.setState({ previewDataMode: '' });
  useAppStore.getState().setAppStore({ countryCode: 'US', currencyCode: 'USD' });
  await addToCart([goods('ceramic-mug')]);
  demo.rule({ operation: move, delay: 300 });
  await openScreen(SettingCurrencyScreen);
  const rows = await Promise.all(taps.map((name) => screen.findByText(name)));
  await act(async () => rows.forEach((row) => fireEvent.press(row)));
  expect(screen.getByRole('radio', { busy: true })).toHaveTextContent(/Germany/);
  expect(stored()).toEqual(['US', 'USD']);

  if (isLeft) await leaveScreen();
  const moves = new Set(taps).size;
  const restarts = isLeft ? 0 : 1;
  await waitFor(() => expect(restart).toHaveBeenCalledTimes(restarts));
  await act(() => new Promise((done) => setTimeout(done, 500))); // another one would come by now
  expect(restart).toHaveBeenCalledTimes(restarts);
  expect(stored()).toEqual(known);
  expect(demo.requests({ operation: move })).toHaveLength(moves);
});

test('what isn’t sold in a new country can be read before the app starts again', async () => {
  const toasts = jest.spyOn(toast, 'show');
  useUtilsStore.setState({ previewDataMode: '' });
  useAppStore.getState().setAppStore({ countryCode: 'US', currencyCode: 'USD' });
  await addToCart([goods('ceramic-mug')]);
  const operation = 'cartBuyerIdentityUpdate';
  demo.rule({ operation, merge: { data: { [operation]: { cart: { lines: { nodes: [] } } } } } });
  await openScreen(SettingCurrencyScreen);
  fireEvent.press(await screen.findByText('Germany'));
  const message = 'No longer in your cart: Ceramic Mug';
  await waitFor(() => expect(toasts).toHaveBeenCalledWith(expect.objectContaining({ message })));
  await act(() => new Promise((done) => setTimeout(done, 500)));
  expect(restart).not.toHaveBeenCalled();
  await leaveScreen();
});
