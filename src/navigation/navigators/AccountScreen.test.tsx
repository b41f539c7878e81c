import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import { navigateInApp } from '@/routing/designLinks';
import { handleDeepLink } from '@/routing/deepLinks';
import { goBack, navigateNow } from '@/routing/navigate';
import { navigationRef } from '@/routing/navigationRef';
import { useAppStore } from '@/stores/appStore';
import { useDemoShop } from '@/testing/demoShop';
import { drawApp } from '@/testing/drawApp';
import { pause } from '@/utils/pause';
import { newTokens, personByEmail, signIn } from '../../../demo/accounts/people';
import { hosts } from '../../../demo/hosts';
import { AccountScreen } from './AccountScreen';

useDemoShop();
const Stack = createNativeStackNavigator();

const front = () => navigationRef.getCurrentRoute()?.name;
const draw = () =>
  drawApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Below">{() => null}</Stack.Screen>
      <Stack.Screen name="AccountScreen" component={AccountScreen} />
      <Stack.Screen name="ExternalLinkScreen">{() => null}</Stack.Screen>
    </Stack.Navigator>,
  );

test('each message about an order opens it, also above the list that an earlier one has led to', async () => {
  const nora = personByEmail('nora@quenlo.test')!;
  useAppStore.setState({
    customer: { id: nora.id, customerAccessToken: signIn(nora, 'storefront') },
  });
  await draw();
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

test('a link that is followed from one order to another shows that, also an older one', async () => {
  const nora = personByEmail('nora@quenlo.test')!;
  useAppStore.setState({
    customer: { id: nora.id, customerAccessToken: signIn(nora, 'storefront') },
  });
  await draw();
  await act(async () => navigateNow('AccountScreen', { screen: 'OrderListScreen' }));
  expect(await screen.findByText('#2120')).toBeVisible();
  const params = { orderId: nora.orders.at(-1)!.id };
  await act(async () => navigateNow('AccountScreen', { screen: 'OrderDetailScreen', params }));
  expect(await screen.findByText('Buy again')).toBeVisible();
  const link = `https://${hosts.shop}/1/orders/page2018/authenticate?key=of-this-e-mail`;
  await act(async () => handleDeepLink({ link }));
  expect(await screen.findByRole('heading', { name: '#2018' })).toBeVisible();
  await pause(300); // until the next link opens something
});

test("a link to an order that the app can't find there shows the website's page", async () => {
  const nora = personByEmail('nora@quenlo.test')!;
  // the new accounts tell no keys
  const { access_token: accessToken } = newTokens(nora);
  useAppStore.setState({
    customer: { id: nora.id, customerAccessToken: '' },
    customerHeadless: { accessToken, refreshToken: '', id_token: '' },
  });
  await draw();
  await act(async () => navigateNow('AccountScreen', { screen: 'PersonalInformationScreen' }));
  const url = `https://${hosts.shop}/1/orders/ab12/authenticate?key=demo2118`;
  await act(async () => handleDeepLink({ link: url }));
  expect(front()).toBe('OrderDetailScreen');
  await waitFor(() => expect(front()).toBe('ExternalLinkScreen'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ url });
  await act(async () => goBack());
  expect(front()).toBe('PersonalInformationScreen');
});
