import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CONFIG } from '@/config/config';
import { translator } from '@/i18n/translator';
import { restart } from '@/platform/restart';
import { useAdminBrandingStore } from '@/stores/adminBranding';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { useUtilsStore } from '@/stores/utilsStore';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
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
