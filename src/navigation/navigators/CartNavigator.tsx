import { DrawerButton } from '@/components/header/DrawerButton';
import { Header } from '@/components/header/Header';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import { useIsBottomTab } from '@/components/header/useIsBottomTab';
import { CartScreen } from '@/screens/cart/CartScreen';
import { MyRewardsHeader, RedeemPointsHeader } from '@/screens/cart/rewards/HeaderCartRewardScreen';
import { useLoyaltyApp } from '@/services/loyalty/useLoyaltyApp';
import { InnerStack } from './InnerStack';
import { lazyScreen } from '@/components/screen/lazyScreen';

function CartHeader({ title }: { title?: string }) {
  const isTab = useIsBottomTab() > 0;
  return (
    <Header
      title={title}
      boxShadow={!isTab}
      headerLeft={isTab ? <DrawerButton /> : <HeaderBackButton canGoBack />}
    />
  );
}

const screens = {
  CartScreen: { Screen: CartScreen },
  CartRewardScreen: {
    Screen: lazyScreen(() => import('@/screens/cart/rewards/CartRewardScreen'), 'CartRewardScreen'),
    Header: MyRewardsHeader,
  },
};

const withLoyalty = {
  ...screens,
  CartLoyaltyRedeemScreen: {
    Screen: lazyScreen(
      () => import('@/screens/loyalty/redeem/CartLoyaltyRedeemScreen'),
      'CartLoyaltyRedeemScreen',
    ),
    Header: RedeemPointsHeader,
  },
};

/** The cart and what opens out of it, in a tab of its own or above the tabs. */
export function CartNavigator() {
  const { hasLoyaltyApp } = useLoyaltyApp();
  return <InnerStack screens={hasLoyaltyApp ? withLoyalty : screens} DefaultHeader={CartHeader} />;
}
