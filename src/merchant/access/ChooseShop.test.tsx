import NiceModal from '@ebay/nice-modal-react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CONFIG } from '@/config/config';
import { navigationRef } from '@/routing/navigationRef';
import { areQueriesOn, queryClient } from '@/services/clients/queryClient';
import { exitPreviewMode } from '@/services/shop/usePreviewApp';
import { useAppDesignStore } from '@/stores/appDesign';
import { useAppStore } from '@/stores/appStore';
import { useCartStore } from '@/stores/cart';
import { useLoyaltyStore } from '@/stores/loyalty';
import { getShopInfo } from '@/stores/shopInfo';
import { useDemoShop } from '@/testing/demoShop';
import { hosts } from '../../../demo/hosts';
import { ChooseShop } from './ChooseShop';
import { SplashScreen } from './SplashScreen';

const demo = useDemoShop({ started: false });
const Stack = createNativeStackNavigator();
const Shop = () => <Text>The shop</Text>;
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

beforeEach(() => {
  jest.replaceProperty(CONFIG, 'SHOPIFY_DOMAIN', '');
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigationRef}>
        <NiceModal.Provider>
          <Stack.Navigator>
            <Stack.Screen name="PreviewNavigator" component={ChooseShop} />
            <Stack.Screen name="SplashScreen" component={SplashScreen} />
            <Stack.Screen name="DrawerNavigator" component={Shop} />
          </Stack.Navigator>
        </NiceModal.Provider>
      </NavigationContainer>
    </QueryClientProvider>,
  );
});

const open = (typed: string) => {
  fireEvent.changeText(screen.getByLabelText('Shop domain'), typed);
  fireEvent.press(screen.getByText('Open'));
};

test('a merchant opens a shop and leaves it without a trace', async () => {
  demo.rule({ path: 'init-info', merge: { data: { preview_app_installation: false } } });
  open('https://Quenlo-Demo.myshopify.com/admin');
  expect(await screen.findByText('The shop', {}, { timeout: 3000 })).toBeVisible();
  expect(demo.requests({ path: 'init-info' })[0]?.query.shopify_domain).toBe(hosts.shop);
  expect(demo.requests({ path: 'track-preview-app-installation' })).toHaveLength(1);
  expect(routes()).toEqual(['PreviewNavigator', 'DrawerNavigator']);
  act(() => {
    useAppStore.getState().setCustomer({ id: '7', customerAccessToken: 'secret' });
    useCartStore.getState().setCartId('gid://shopify/Cart/1');
    useLoyaltyStore.getState().setReferral({ action: 'code', payload: 'AB12' });
  });

  act(() => exitPreviewMode('clear'));
  expect(routes()).toEqual(['PreviewNavigator']);
  expect(areQueriesOn()).toBe(false);
  expect(getShopInfo()).toBeUndefined();
  expect(useAppDesignStore.getState().home).toEqual([]);
  expect(useAppStore.getState().customer).toEqual({ customerAccessToken: '' });
  expect(useCartStore.getState().cartId).toBeUndefined();
  expect(useLoyaltyStore.getState().referral.code).toBeNull();
});

test('a name without a shop stays in its field, with the reason', async () => {
  demo.rule({ path: 'init-info', status: 404 });
  open('nowhere');
  expect(await screen.findByText(/No shop with a Quenlo app/)).toBeVisible();
  expect(screen.getByLabelText('Shop domain')).toHaveDisplayValue('nowhere');
});

test('a shop that must be moved to another design format first does not end on its splash', async () => {
  NiceModal.register('UpgradeAppDesignModal', () => <Text>Move it first</Text>);
  demo.rule({ path: 'init-info', merge: { data: { used_v3: 0 } } });
  open('quenlo-demo');
  expect(await screen.findByText('Move it first')).toBeVisible();
  await waitFor(() => expect(routes()).toEqual(['PreviewNavigator']));
});
