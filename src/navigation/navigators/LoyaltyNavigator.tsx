import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Header } from '@/components/header/Header';
import { useLoyalty } from '@/services/loyalty/useLoyalty';
import { useLoyaltyApp } from '@/services/loyalty/useLoyaltyApp';
import { useLoyaltyCustomer } from '@/services/loyalty/useLoyaltyCustomer';
import { useLoyaltyShop } from '@/services/loyalty/useLoyaltyShop';
import { LoyaltyBaseErrorScreen } from '@/screens/loyalty/error/LoyaltyBaseErrorScreen';
import { LoyaltyBaseScreenHeader } from '@/screens/loyalty/home/LoyaltyBaseScreenHeader';
import { LoyaltyHomeSkeleton } from '@/screens/loyalty/home/LoyaltyHomeSkeleton';
import { LoyaltyRootScreen } from '@/screens/loyalty/home/LoyaltyRootScreen';
import { InnerStack } from './InnerStack';
import { lazyScreen } from '@/components/screen/lazyScreen';

const home = {
  LoyaltyRootScreen: { Screen: LoyaltyRootScreen, Header: LoyaltyBaseScreenHeader },
};

/** Called as the merchant calls it. */
const MyRewardsHeader = () => (
  <Header title={useLoyalty().getCustomContent('myRewards') || 'storefront:user_rewards'} />
);

/** They show what belongs to a member. */
const memberScreens = {
  ...home,
  LoyaltyBaseHistoryScreen: {
    Screen: lazyScreen(
      () => import('@/screens/loyalty/history/LoyaltyBaseHistoryScreen'),
      'LoyaltyBaseHistoryScreen',
    ),
  },
  LoyaltyBaseMyRewardsScreen: {
    Screen: lazyScreen(
      () => import('@/screens/loyalty/rewards/LoyaltyBaseMyRewardsScreen'),
      'LoyaltyBaseMyRewardsScreen',
    ),
    Header: MyRewardsHeader,
  },
  LoyaltyBaseSpinWheelScreen: {
    Screen: lazyScreen(
      () => import('@/screens/loyalty/wheel/LoyaltyBaseSpinWheelScreen'),
      'LoyaltyBaseSpinWheelScreen',
    ),
  },
  LoyaltyBaseReferralScreen: {
    Screen: lazyScreen(
      () => import('@/screens/loyalty/referral/LoyaltyBaseReferralScreen'),
      'LoyaltyBaseReferralScreen',
    ),
  },
  LoyaltyBaseEarningScreen: {
    Screen: lazyScreen(
      () => import('@/screens/loyalty/earning/LoyaltyBaseEarningScreen'),
      'LoyaltyBaseEarningScreen',
    ),
  },
  LoyaltyBasePointBalanceScreen: {
    Screen: lazyScreen(
      () => import('@/screens/loyalty/balance/LoyaltyBasePointBalanceScreen'),
      'LoyaltyBasePointBalanceScreen',
    ),
    Header: lazyScreen(
      () => import('@/screens/loyalty/balance/LoyaltyBasePointBalanceHeader'),
      'LoyaltyBasePointBalanceHeader',
    ),
  },
  LoyaltyBaseMembershipTierScreen: {
    Screen: lazyScreen(
      () => import('@/screens/loyalty/tier/LoyaltyBaseMembershipTierScreen'),
      'LoyaltyBaseMembershipTierScreen',
    ),
    Header: lazyScreen(
      () => import('@/screens/loyalty/tier/LoyaltyBaseMembershipTierHeader'),
      'LoyaltyBaseMembershipTierHeader',
    ),
  },
};

/** All that there is when the programme can't be shown, wherever a link wanted to lead. */
const notice = {
  LoyaltyBaseErrorScreen: {
    Header: () => <Header title="integrations:loyalty" />,
    Screen: LoyaltyBaseErrorScreen,
  },
};

type Screens = typeof home | typeof memberScreens | typeof notice;

/** Milliseconds: the programme's home can do without the member's record for a while. */
const PATIENCE = 4000;

/** What can be opened depends on the shop's programme and on who looks at it; nothing until that is known. */
function useScreens() {
  const { hasLoyaltyApp, isLoyaltyAppLoading } = useLoyaltyApp();
  const { loyaltyShopData, isLoyaltyShopDataLoading } = useLoyaltyShop();
  const { customerInfo, isLoyaltyCustomerInfoLoading, hasLoyaltyCustomerInfoSettled } =
    useLoyaltyCustomer();
  const [isPatient, setPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setPatient(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  function choose(): Screens | undefined {
    if (customerInfo) return customerInfo.type === 'excluded' ? notice : memberScreens;
    const isLoading = isLoyaltyAppLoading || isLoyaltyShopDataLoading;
    if (isLoading || (isPatient && isLoyaltyCustomerInfoLoading)) return undefined;
    if (!hasLoyaltyApp || !loyaltyShopData) return notice;
    // most of what members see can do without a record that can't be read
    return hasLoyaltyCustomerInfoSettled ? memberScreens : home;
  }
  const chosen = choose();
  // what is open stays open while it is read anew
  const [screens, setScreens] = useState(chosen);
  if (chosen && chosen !== screens) setScreens(chosen);
  return chosen ?? screens;
}

/** A press on the tab that is open leads back to the programme's home. */
function useTabPress() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useEffect(
    () =>
      // only in a tab of its own does it hear of any
      (navigation as BottomTabNavigationProp<ParamListBase>).addListener('tabPress', (event) => {
        if (!navigation.isFocused()) return;
        event.preventDefault();
        navigation.navigate('LoyaltyNavigator', { screen: 'LoyaltyRootScreen', pop: true });
      }),
    [navigation],
  );
}

/** The loyalty programme, in a tab of its own or above the tabs. */
export function LoyaltyNavigator() {
  useTabPress();
  const screens = useScreens();
  if (!screens) return <LoyaltyHomeSkeleton />;
  return <InnerStack screens={screens} />;
}
