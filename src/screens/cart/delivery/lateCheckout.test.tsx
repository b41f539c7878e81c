import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { enableFreeze } from 'react-native-screens';
import '@/navigation/root/ElementsList';
import { ScreenProvider } from '@/components/core/engine/ScreenProvider';
import { navigationRef } from '@/routing/navigationRef';
import { addToCart } from '@/services/cart/addToCart';
import { forgetShopper } from '@/services/customer/forgetShopper';
import { useCartStore } from '@/stores/cart';
import { appStates } from '@/testing/appStates';
import { comeToRest } from '@/testing/comeToRest';
import { goods, useToasts } from '@/testing/demoCart';
import { useDemoShop } from '@/testing/demoShop';
import { drawApp } from '@/testing/drawApp';
import { cartById, dropCart } from '../../../../demo/cart/carts';
import { deliveryApp } from '../../../../demo/data/integrations';
import { CartScreen } from '../CartScreen';

const demo = useDemoShop();
const toasts = useToasts();
const Stack = createNativeStackNavigator();
const Cart = () => (
  <ScreenProvider>
    <CartScreen />
  </ScreenProvider>
);
const front = () => navigationRef.getCurrentRoute()?.name;

/** On a day of its own: here the clock runs ahead. */
const offer = (timeSlots: string[], delay = 0) => {
  const slots = [{ type: 'pickup', date: 'Sat, 2 Jan 2027', timeSlots }];
  demo.rule({ path: 'delivery_pickup', merge: { data: { slots } }, delay });
};
const TIME = '4:00 PM - 5:00 PM';
const sellOut = () => offer([]);
const payAtBank = () => {
  sellOut();
  dropCart(cartById(useCartStore.getState().cartId!)!);
};

beforeAll(() => enableFreeze(true)); // as in the app, where screens out of view rest
afterAll(() => enableFreeze(false));

test.each([
  ['long after their time has passed chooses another one', 90, sellOut, 'CartScreen'],
  ['later, while it is still offered, goes on', 90, () => {}, 'CheckoutScreen'],
  ['from their bank is not held up', 10, sellOut, 'CheckoutScreen'],
  ['long after they have paid stays', 90, payAtBank, 'CheckoutScreen'],
  ['may be paying by the time of a slow answer', 90, () => offer([], 2500), 'CheckoutScreen'],
])('who comes back to the checkout %s', async (_case, minutes, leave, expected) => {
  forgetShopper();
  const tell = appStates();
  demo.rule({ path: 'v1/integrations', merge: { data: [deliveryApp] } });
  offer([TIME]);
  await addToCart([goods('ceramic-mug')]);
  await drawApp(
    <Stack.Navigator>
      <Stack.Screen name="CartScreen" component={Cart} />
      <Stack.Screen name="CheckoutScreen">{() => null}</Stack.Screen>
    </Stack.Navigator>,
  );
  fireEvent.press(await screen.findByRole('button', { name: 'Pick a slot', disabled: false }));
  fireEvent.press(await screen.findByRole('radio', { name: TIME }));
  await act(async () => fireEvent.press(screen.getByText('Done')));
  const checkout = screen.getByTestId('CheckoutButton');
  await waitFor(() => expect(checkout).toBeEnabled());
  fireEvent.press(checkout);
  await waitFor(() => expect(front()).toBe('CheckoutScreen'));
  await act(() => comeToRest());

  toasts.length = 0;
  leave();
  await act(async () => tell('background'));
  const { now } = Date;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
  await act(async () => tell('active'));
  await act(() => comeToRest());
  clock.mockRestore();
  expect(front()).toBe(expected);
  expect(toasts).toHaveLength(expected === 'CartScreen' ? 1 : 0);
});
