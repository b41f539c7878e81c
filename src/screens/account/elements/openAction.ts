import { navigate } from '@/routing/navigate';
import type { AccountRoute } from '@/routing/routeParams';
import { navigateLoginScreen } from '@/routing/signIn';
import { getCustomer } from '@/stores/appStore';

/** Where each entry of the account's menu leads. */
const routes = {
  orders: 'OrderListScreen',
  personal_information: 'PersonalInformationScreen',
  shipping_address: 'ShippingAddressScreen',
  cart: 'CartNavigator',
  settings: 'SettingMenuScreen',
  loyalty: 'LoyaltyNavigator',
} as const satisfies Record<
  string,
  AccountRoute | 'CartNavigator' | 'SettingMenuScreen' | 'LoyaltyNavigator'
>;

const isKnown = (type: string): type is keyof typeof routes => Object.hasOwn(routes, type);

/** Guests sign in first where an account is needed, and then get there. */
export function openAction(type: string) {
  const route = isKnown(type) ? routes[type] : undefined;
  if (route === 'SettingMenuScreen' || route === 'CartNavigator') navigate(route);
  else if (!getCustomer().id) navigateLoginScreen({ redirectScreen: route });
  else if (route === 'LoyaltyNavigator') navigate(route);
  else navigate('AccountScreen', { screen: route ?? 'ProfileScreen' });
}
