import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import { navigateInApp } from '@/routing/designLinks';
import { goBack } from '@/routing/navigate';
import { navigationRef } from '@/routing/navigationRef';
import { useAppStore } from '@/stores/appStore';
import { useDemoShop } from '@/testing/demoShop';
import { drawApp } from '@/testing/drawApp';
import { personByEmail, signIn } from '../../../demo/accounts/people';
import { AccountScreen } from './AccountScreen';

useDemoShop();
const Stack = createNativeStackNavigator();

test('each message about an order opens it, also above the list that an earlier one has led to', async () => {
  const nora = personByEmail('nora@quenlo.test')!;
  useAppStore.setState({
    customer: { id: nora.id, customerAccessToken: signIn(nora, 'storefront') },
  });
  await drawApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Below">{() => null}</Stack.Screen>
      <Stack.Screen name="AccountScreen" component={AccountScreen} />
    </Stack.Navigator>,
  );
  const front = () => navigationRef.getCurrentRoute()?.name;
  const redirectId = nora.orders[0]!.id;
  for (const _message of ['shipped', 'delivered']) {
    // "navigate" is for whoever doesn't wait between two presses
    await act(async () =>
      navigateInApp({ redirectPage: 'order_detail', redirectId, type: 'navigate' }),
    );
    await waitFor(() => expect(front()).toBe('OrderDetailScreen'));
    await waitFor(() => expect(screen.queryByText('Buy again')).toBeTruthy());
    await act(async () => goBack());
    expect(front()).toBe('OrderListScreen');
  }
});
