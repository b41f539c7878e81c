import { StyleSheet } from 'react-native';
import { LoyaltyQRCode } from '@/components/loyalty/rewards/LoyaltyQRCode';
import { SkeletonLoyaltyBaseCustomerCardNormal } from '@/components/loyalty/skeletons';
import { memberQrPayload } from '@/services/loyalty/memberQrPayload';
import { useLoyaltyCustomer } from '@/services/loyalty/useLoyaltyCustomer';
import { useLoyaltyVipTier } from '@/services/loyalty/useLoyaltyVipTier';
import { useAppStore } from '@/stores/appStore';
import { useTheme } from '@/theme/theme';
import { MemberDetails } from './MemberDetails';

/** Who the member is, and the code by which the shop's staff knows them. */
export function LoyaltyBaseCustomerCardNormal() {
  const { theme, darkMode } = useTheme();
  const customerId = useAppStore(({ customer }) => customer.id ?? '');
  const { customerInfo } = useLoyaltyCustomer();
  if (useLoyaltyVipTier().isLoyaltyVipTierLoading) return <SkeletonLoyaltyBaseCustomerCardNormal />;
  return (
    <MemberDetails
      color={theme.primary_text_color}
      paleColor={theme.secondary_text_color}
      style={!darkMode && styles.light}
    >
      <LoyaltyQRCode
        codeData={memberQrPayload(customerId, customerInfo)}
        containerStyle={styles.code}
      />
    </MemberDetails>
  );
}

const styles = StyleSheet.create({
  // a breath darker than the page, whatever its colour
  light: { backgroundColor: '#00000005' },
  code: { marginTop: 12 },
});
