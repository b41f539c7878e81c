import { ProfileScreen } from '@/screens/account/profile/ProfileScreen';
import { useAppStore } from '@/stores/appStore';
import { InnerStack } from './InnerStack';
import { lazyScreen } from '@/components/screen/lazyScreen';

/** For everybody: the account's front page, and the way back to a lost password. */
const openScreens = {
  ProfileScreen: { Screen: ProfileScreen },
  ForgotPasswordScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/recovery/ForgotPasswordScreen'),
      'ForgotPasswordScreen',
    ),
  },
  RecoverEmailSuccessScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/recovery/RecoverEmailSuccessScreen'),
      'RecoverEmailSuccessScreen',
    ),
  },
};

const authScreens = {
  PersonalInformationScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/profile/PersonalInformationScreen'),
      'PersonalInformationScreen',
    ),
  },
  DeleteAccountScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/deletion/DeleteAccountScreen'),
      'DeleteAccountScreen',
    ),
  },
  ShippingAddressScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/addresses/ShippingAddressScreen'),
      'ShippingAddressScreen',
    ),
  },
  AddAddressScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/addresses/AddAddressScreen'),
      'AddAddressScreen',
    ),
  },
  EditAddressScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/addresses/AddAddressScreen'),
      'AddAddressScreen',
    ),
  },
  OrderListScreen: {
    Screen: lazyScreen(() => import('@/screens/account/orders/OrderListScreen'), 'OrderListScreen'),
  },
  OrderDetailScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/orders/OrderDetailScreen'),
      'OrderDetailScreen',
    ),
  },
  TrackingShippingScreen: {
    Screen: lazyScreen(
      () => import('@/screens/account/orders/TrackingShippingScreen'),
      'TrackingShippingScreen',
    ),
  },
};
const allScreens = { ...openScreens, ...authScreens };

/** The account and all that opens out of it. Most of it exists only for who is signed in. */
export function AccountScreen() {
  const isSignedIn = useAppStore(({ customer }) => Boolean(customer.id));
  return <InnerStack screens={isSignedIn ? allScreens : openScreens} />;
}
