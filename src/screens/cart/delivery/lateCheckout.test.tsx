import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { enableFreeze } from 'react-native-screens';
import '@/navigation/root/ElementsList';
import { ScreenProvider } from '@/components/core/engine/ScreenProvider';
import { navigationRef } from '@/routing/navigationRef';
import { addToCart } from '@/services/cart/addToCart';
import { forgetShopper } from '@/services/customer/forgetShopper';
import { appStates } from '@/testing/appStates';
import { goods, useToasts } from '@/testing/demoCart';
import { useDemoShop } from '@/testing/demoShop';
import { drawApp } from '@/testing/drawApp';
import { pause } from '@/utils/pause';
import { deliveryApp } from '../../../../demo/data/integrations';
import { CartScreen } from '../CartScreen';

const demo = useDemoShop();
const toasts = useToasts();
const path = 'delivery_pickup';
const Stack = createNativeStackNavigator();
const Cart = () => (
  <ScreenProvider>
    <CartScreen />
  </ScreenProvider>
);
const front = () => navigationRef.getCurrentRoute()?.name;

beforeAll(() => enableFreeze(true)); // as in the app, where screens out of view rest
afterAll(() => enableFreeze(false));

test.each([
  ['long after their time has passed chooses another one', 90, [], 'CartScreen'],
  ['later, while it is still offered, goes on', 90, undefined, 'CheckoutScreen'],
  ['from their bank is not held up', 10, [], 'CheckoutScreen'],
])('who comes back to the checkout %s', async (_case, minutes, slots, expected) => {
  forgetShopper();
  const tell = appStates();
  demo.rule({ path: 'v1/integrations', merge: { data: [deliveryApp] } });
  await addToCart([goods('ceramic-mug')]);
  await drawApp(
    <Stack.Navigator>
      <Stack.Screen name="CartScreen" component={Cart} />
      <Stack.Screen name="CheckoutScreen">{() => null}</Stack.Screen>
    </Stack.Navigator>,
  );
  fireEvent.press(await screen.findByRole('button', { name: 'Pick a slot', disabled: false }));
  fireEvent.press((await screen.findAllByRole('radio', { name: / [AP]M - / }))[0]!);
  await act(async () => fireEvent.press(screen.getByText('Done')));
  const checkout = screen.getByTestId('CheckoutButton');
  await waitFor(() => expect(checkout).toBeEnabled());
  fireEvent.press(checkout);
  await waitFor(() => expect(front()).toBe('CheckoutScreen'));
  await act(() => pause(100));

  toasts.length = 0;
  if (slots) demo.rule({ path, merge: { data: { slots } } });
  await act(async () => tell('background'));
  const { now } = Date;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
  await act(async () => tell('active'));
  await act(() => pause(300));
  clock.mockRestore();
  expect(front()).toBe(expected);
  expect(toasts).toHaveLength(expected === 'CartScreen' ? 1 : 0);
});
