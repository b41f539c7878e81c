import { StyleSheet } from 'react-native';
import { LoyaltyQRCode } from '@/components/loyalty/rewards/LoyaltyQRCode';
import { memberQrPayload } from '@/services/loyalty/memberQrPayload';
import { useLoyaltyCustomer } from '@/services/loyalty/useLoyaltyCustomer';
import { useAppStore } from '@/stores/appStore';
import { useTheme } from '@/theme/theme';
import { MemberDetails } from './MemberDetails';

/** Who the member is, and the code by which the shop's staff knows them. */
export function LoyaltyBaseCustomerCardNormal() {
  const { theme, darkMode } = useTheme();
  const customer = useAppStore((state) => state.customer);
  const { customerInfo } = useLoyaltyCustomer();
  return (
    <MemberDetails
      color={theme.primary_text_color}
      paleColor={theme.secondary_text_color}
      style={!darkMode && styles.light}
    >
      <LoyaltyQRCode
        codeData={memberQrPayload(customer.id ?? '', customerInfo ?? customer)}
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
