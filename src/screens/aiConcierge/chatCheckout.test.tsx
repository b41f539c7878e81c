import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import * as navigation from '@/routing/navigate';
import { navigationRef } from '@/routing/navigationRef';
import { addToCart } from '@/services/cart/addToCart';
import { getCartData } from '@/services/cart/cartCache';
import { queryClient } from '@/services/clients/queryClient';
import { handleLogin } from '@/services/customer/signIn';
import { integrationsQueryService } from '@/services/integrations/integrationsQueryService';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { goods } from '@/testing/demoCart';
import { useDemoShop } from '@/testing/demoShop';
import { deliveryApp, giftApp } from '../../../demo/data/integrations';
import { hosts } from '../../../demo/hosts';
import { useChatCheckout } from './useChatCheckout';

const demo = useDemoShop();
const replace = jest.spyOn(navigation, 'replace').mockImplementation();

const draw = () =>
  renderHook(useChatCheckout, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    ),
  });

test('where shoppers choose how to get it, a chat leads to the cart, though the apps could not be read', async () => {
  await addToCart([goods('ceramic-mug')]);
  demo.rule({ path: 'v1/integrations', merge: { data: [deliveryApp] } });
  demo.rule({ path: 'v1/integrations', times: 1, status: 500 });
  await queryClient.fetchQuery(integrationsQueryService.getIntegrations()).catch(() => {});
  const { result } = draw();
  act(() => result.current.onPressCheckout());
  await waitFor(() => expect(replace).toHaveBeenCalled());
  expect(replace).toHaveBeenCalledWith('CartNavigator', { screen: 'CartScreen' });
});

test('the checkout that a chat leads to has the codes and gifts that the cart’s own would have', async () => {
  await addToCart([goods('stoneware-teapot')]);
  demo.rule({ path: 'v1/integrations', merge: { data: [giftApp] } });
  await queryClient.fetchQuery(integrationsQueryService.getIntegrations());
  useShopPreviewStore.setState({ shopPreview: { shopDomain: hosts.shop } as never });
  const { result } = draw();
  replace.mockClear();
  act(() => result.current.onPressCheckout());
  await waitFor(() => expect(replace).toHaveBeenCalled());
  expect(getCartData()?.discountCodes).toEqual([{ code: 'SHIPFREE', applicable: true }]);
});

test.each([
  ['opens once', 'chat', 1],
  ['stays away from who has left the chat', 'cart', 0],
])('the checkout that a chat leads to %s', async (_case, place, times) => {
  await handleLogin({ email: 'ada@quenlo.test', password: 'demo1234' });
  await addToCart([goods('ceramic-mug')]);
  await queryClient.fetchQuery(integrationsQueryService.getIntegrations());
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const front = jest.spyOn(navigationRef, 'getCurrentRoute');
  front.mockReturnValueOnce({ key: 'chat', name: '' }).mockReturnValue({ key: place, name: '' });
  const { result } = draw();
  replace.mockClear();
  const before = demo.requests({ operation: 'cartBuyerIdentityUpdate' }).length;
  await act(async () => {
    result.current.onPressCheckout();
    result.current.onPressCheckout();
    await new Promise((done) => setTimeout(done, 500));
  });
  expect(demo.requests({ operation: 'cartBuyerIdentityUpdate' })).toHaveLength(before + 1);
  expect(replace).toHaveBeenCalledTimes(times);
});
