import { fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/routing/navigationRef';
import { useAppDesignStore } from '@/stores/appDesign';
import { useShopInfoStore } from '@/stores/shopInfo';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { useDemoShop } from '@/testing/demoShop';
import { drawApp, press } from '@/testing/drawApp';
import { hosts } from '../../../../demo/hosts';
import { StackNavigator } from '../StackNavigator';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/openSheets'));
// only the preview's build has the wing
jest.mock('../../merchantWing', () => ({
  merchantScreens: { PreviewNavigator: { Screen: () => null } },
  ExitControl: require('@/merchant/design/preview/ExitControl').ExitControl,
}));
useDemoShop();

test('a shop without a side menu has a way back to the merchants’ side', async () => {
  const shopPreview = { shopDomain: hosts.shop, themeId: null, mode: 'preview' as const };
  useShopPreviewStore.setState({ shopPreview });
  useShopInfoStore.setState((state) => {
    state.shopInfo!.cache = { timestamp: null, use_ls: true }; // the design stays as it is here
  });
  useAppDesignStore.setState({
    home: [{ id: 1, type: 'home', default: true }],
    navigation: { bottom_bar: { is_enabled: false }, side_menu: { is_enabled: false } },
  });
  await drawApp(<StackNavigator />);
  fireEvent.press(await screen.findByRole('button', { name: 'Actions' }));
  await press('Exit preview mode');
  expect(useShopPreviewStore.getState().shopPreview).toBeNull();
  expect(navigationRef.getCurrentRoute()?.name).toBe('PreviewNavigator');
});
