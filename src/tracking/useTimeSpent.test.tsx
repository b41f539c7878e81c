import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { goBack, navigateNow } from '@/routing/navigate';
import { navigationRef } from '@/routing/navigationRef';
import { appStates } from '@/testing/appStates';
import { useTimeSpent } from './useTimeSpent';

jest.useFakeTimers();
const report = jest.fn();
function Product() {
  useTimeSpent(report);
  return null;
}
const Above = () => null;
const Stack = createNativeStackNavigator();

test('each time that somebody leaves a screen, its whole seconds are reported', () => {
  const change = appStates();
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

  const { unmount } = render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Product" component={Product} />
        <Stack.Screen name="WishlistScreen" component={Above} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  pass(2900);
  act(() => navigateNow('WishlistScreen'));
  pass(5000);
  change('background');
  change('active'); // the screen is still covered
  pass(5000);
  act(goBack);
  pass(1000);
  change('inactive');
  change('background');
  pass(5000);
  change('active');
  pass(3000);
  unmount();
  expect(report.mock.calls).toEqual([[2], [1], [3]]);
});
