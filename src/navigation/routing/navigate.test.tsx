import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { goBack, navigate, push, removeScreen } from './navigate';
import { navigationRef } from './navigationRef';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Blank = () => null;
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Goods" component={Blank} />
  </Tab.Navigator>
);

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const run = (step: () => void) => act(step);

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Tabs" component={Tabs} />
        <Stack.Screen name="Goods" component={Blank} />
        <Stack.Screen name="Cart" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  wait(1000);
});
afterEach(() => {
  wait(1000);
  jest.useRealTimers();
});

test('an eager finger opens one screen', () => {
  run(() => navigate('Cart'));
  wait(100);
  run(() => push('Goods'));
  expect(stack()).toEqual(['Tabs', 'Cart']);
  wait(200);
  run(() => push('Goods'));
  wait(499);
  run(() => navigate('Cart'));
  expect(stack()).toEqual(['Tabs', 'Cart', 'Goods']);
  wait(1);
  run(() => navigate(undefined));
  run(() => navigate('Cart', { id: 2 }));
  expect(stack()).toEqual(['Tabs', 'Cart']);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ id: 2 });
});

test('a tab keeps its own content when a link names its route with something else', () => {
  run(() => navigate('Goods', { collectionId: 'summer' }));
  expect(stack()).toEqual(['Tabs', 'Goods']);
  run(() => goBack());
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Goods', params: undefined });
});

test('a screen that goes from below leaves the one in front alone', () => {
  run(() => navigate('Cart'));
  wait(300);
  run(() => push('Goods'));
  const front = navigationRef.getCurrentRoute()?.key;
  run(() => removeScreen('Cart'));
  expect(stack()).toEqual(['Tabs', 'Goods']);
  expect(navigationRef.getCurrentRoute()?.key).toBe(front);
});
