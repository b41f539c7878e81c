import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { CONFIG } from '@/config/config';
import { useInitialApp } from '@/services/shop/useInitialApp';
import { getShopDetail, useShopAdminStore } from '@/stores/shopAdmin';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { useUtilsStore } from '@/stores/utilsStore';
import { merchantsShop } from '@/testing/demoMerchant';
import { useDemoShop } from '@/testing/demoShop';
import { drawApp, press } from '@/testing/drawApp';
import { hosts } from '../../../../demo/hosts';
import { enterShop } from '../../services/enterShop';
import { useDraftPreview } from './useDraftPreview';

useDemoShop({ started: false });
const Stack = createNativeStackNavigator();
let start: () => Promise<unknown>;
function Editor() {
  useDraftPreview('branding');
  const { initialApp } = useInitialApp();
  useEffect(() => void (start = () => initialApp()));
  return null;
}

test('a look at unsaved changes ties nobody to the theme that is live now', async () => {
  jest.replaceProperty(CONFIG, 'SHOPIFY_DOMAIN', '');
  const shop = merchantsShop(hosts.shop);
  useShopPreviewStore.setState({ shopPreview: null, previewList: [shop] });
  const merchant = { shopify_domain: hosts.shop, access_token: shop.accessToken };
  const enter = (theme_id: number) => act(() => enterShop(merchant, { theme_id }));
  await enter(1);
  await drawApp(
    <Stack.Navigator>
      <Stack.Screen name="BrandingScreen" component={Editor} />
      <Stack.Screen name="SplashScreen">{() => null}</Stack.Screen>
    </Stack.Navigator>,
  );
  await press('Preview');
  await waitFor(() => expect(useUtilsStore.getState().previewDataMode).toBe('branding'));
  await act(start); // the app was ended there
  await enter(2); // a colleague has published another
  const { themeId } = useShopAdminStore.getState().shopAdminPreview!;
  expect(themeId ?? getShopDetail()?.theme_id).toBe(2);
});
