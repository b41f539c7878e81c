import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoyaltyCustomer } from '@/services/loyalty/useLoyaltyCustomer';
import { useLoyaltyVipTier } from '@/services/loyalty/useLoyaltyVipTier';
import { useAppStore } from '@/stores/appStore';
import { useTheme } from '@/theme/theme';
import { LoyaltyBaseCustomerCardNoLogin } from './LoyaltyBaseCustomerCardNoLogin';
import { LoyaltyBaseCustomerCardNormal } from './LoyaltyBaseCustomerCardNormal';
import { LoyaltyBaseCustomerCardVipTier } from './LoyaltyBaseCustomerCardVipTier';

/** The shopper's own face of the programme: the member's card, or an invitation. */
export function LoyaltyBaseCustomerCard() {
  const isSignedIn = useAppStore(({ customer }) => Boolean(customer.id));
  return isSignedIn ? <MemberCard /> : <LoyaltyBaseCustomerCardNoLogin />;
}

function MemberCard() {
  const { theme } = useTheme();
  const { refetchLoyaltyCustomerInfo } = useLoyaltyCustomer();
  const { refetchLoyaltyVipTier } = useLoyaltyVipTier();
  // points also rise elsewhere: at the till, or in the shop's website
  const readAnew = useEffectEvent(() => {
    void refetchLoyaltyCustomerInfo();
    void refetchLoyaltyVipTier();
  });
  useEffect(() => readAnew(), []);

  return (
    <View
      style={[styles.frame, { borderColor: theme.divide_color, borderRadius: theme.border_radius }]}
    >
      <LoyaltyBaseCustomerCardNormal />
      <LoyaltyBaseCustomerCardVipTier />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: 16, marginBottom: 24, borderWidth: 1, overflow: 'hidden' },
});
