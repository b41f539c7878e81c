import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { ScrollView } from '@/components/ui/ScrollView';
import { refetchFailed } from '@/services/clients/queryClient';
import { refreshLoyaltyAllApi } from '@/services/loyalty/useLoyalty';
import { useTheme } from '@/theme/theme';
import { lazyComponent } from '@/utils/lazyComponent';
import { useOnVisit } from '@/utils/useOnVisit';
import { LoyaltyBaseCustomerCard } from '../cards/LoyaltyBaseCustomerCard';
import { HomeSection } from './HomeSection';
import { LoyaltyBasePointBalanceSection } from './LoyaltyBasePointBalanceSection';

/** From the top. Each decides by itself whether it has anything to show. */
const sections = {
  balance: LoyaltyBasePointBalanceSection,
  customer: LoyaltyBaseCustomerCard,
  wheel: lazyComponent(async () => ({
    default: (await import('../wheel/LoyaltyBaseSpinWheelSection')).LoyaltyBaseSpinWheelSection,
  })),
  streak: lazyComponent(async () => ({
    default: (await import('../streak/LoyaltyBaseStreakGameSection')).LoyaltyBaseStreakGameSection,
  })),
  redeem: lazyComponent(async () => ({
    default: (await import('../redeem/LoyaltyBaseRedeemList')).LoyaltyBaseRedeemList,
  })),
  checkIn: lazyComponent(async () => ({
    default: (await import('../checkin/LoyaltyBaseDailyLoginSection')).LoyaltyBaseDailyLoginSection,
  })),
  history: lazyComponent(async () => ({
    default: (await import('@/components/loyalty/LoyaltyBaseHistoryShortList'))
      .LoyaltyBaseHistoryShortList,
  })),
  earning: lazyComponent(async () => ({
    default: (await import('@/components/loyalty/LoyaltyBaseEarningShortList'))
      .LoyaltyBaseEarningShortList,
  })),
  referral: lazyComponent(async () => ({
    default: (await import('../referral/LoyaltyBaseReferralRewardSection'))
      .LoyaltyBaseReferralRewardSection,
  })),
};

/** The home of the shop's loyalty programme. */
export function LoyaltyRootScreen() {
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [attempt, setAttempt] = useState(0);
  useOnVisit(() => void refetchFailed());
  const refresh = () => {
    refreshLoyaltyAllApi();
    setAttempt(attempt + 1);
  };
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: bottom || 20 }]}
      refreshControl={
        // the sections show by themselves that they load
        <RefreshControl
          refreshing={false}
          onRefresh={refresh}
          colors={[theme.primary_text_color ?? '#000']}
        />
      }
    >
      {Object.entries(sections).map(([name, Section]) => (
        <HomeSection key={name} {...{ name, Section, attempt }} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { paddingTop: 16 } });
