import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { goBack, navigate, push, removeScreen } from './navigate';
import { navigationRef } from './navigationRef';
import { openList } from './openList';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Blank = () => null;
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="ProductsScreen" component={Blank} />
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
        <Stack.Screen name="ProductsScreen" component={Blank} />
        <Stack.Screen name="CartNavigator" component={Blank} />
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
  run(() => navigate('CartNavigator'));
  wait(100);
  run(() => push('ProductsScreen'));
  expect(stack()).toEqual(['Tabs', 'CartNavigator']);
  wait(200);
  run(() => push('ProductsScreen'));
  wait(499);
  run(() => navigate('CartNavigator'));
  expect(stack()).toEqual(['Tabs', 'CartNavigator', 'ProductsScreen']);
  wait(1);
  run(() => navigate(undefined));
  run(() => navigate('CartNavigator', { screen: 'CartScreen' }));
  expect(stack()).toEqual(['Tabs', 'CartNavigator']);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ screen: 'CartScreen' });
});

test('a tab keeps its own content when a link names its route with something else', () => {
  run(() => navigate('ProductsScreen', { collectionId: 'summer' }));
  expect(stack()).toEqual(['Tabs', 'ProductsScreen']);
  run(() => goBack());
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ProductsScreen',
    params: undefined,
  });
});

test('who looks through a row of collections or searches on a list goes back in one step to the page that they came from', () => {
  run(() => push('ProductsScreen', { collectionId: 'summer' }));
  wait(500);
  run(() => push('CartNavigator'));
  for (const params of [{ collectionId: 'autumn' }, { searchText: 'wool' }]) {
    wait(500);
    run(() => openList(params));
  }
  expect(stack()).toEqual(['Tabs', 'ProductsScreen', 'CartNavigator', 'ProductsScreen']);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ searchText: 'wool' });
});

test('a screen that goes from below leaves the one in front alone', () => {
  run(() => navigate('CartNavigator'));
  wait(300);
  run(() => push('ProductsScreen'));
  const front = navigationRef.getCurrentRoute()?.key;
  run(() => removeScreen('CartNavigator'));
  expect(stack()).toEqual(['Tabs', 'ProductsScreen']);
  expect(navigationRef.getCurrentRoute()?.key).toBe(front);
});
