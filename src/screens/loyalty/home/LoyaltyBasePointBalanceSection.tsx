import { ActivityIndicator, StyleSheet } from 'react-native';
import {
  loyaltyCustomerPointBalanceIcon,
  loyaltyPointRightArrow,
} from '@/components/loyalty/icons';
import { HStack } from '@/components/ui/HStack';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { formatLoyaltyPoints } from '@/services/loyalty/pointTexts';
import { useLoyaltyCustomer } from '@/services/loyalty/useLoyaltyCustomer';
import { useAppStore } from '@/stores/appStore';
import { accentOnPage } from '@/theme/accentColor';
import { useTheme } from '@/theme/theme';

/** A member's points, and the way to what became of them. */
export function LoyaltyBasePointBalanceSection() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isSignedIn = useAppStore(({ customer }) => Boolean(customer.id));
  const {
    customerInfo,
    isLoyaltyCustomerInfoLoading,
    refetchLoyaltyCustomerInfo,
    getCustomContentWithPointBranding,
  } = useLoyaltyCustomer();
  if (!isSignedIn) return null;

  const accent = accentOnPage(theme);
  const balance = customerInfo
    ? (formatLoyaltyPoints(Number(customerInfo.points) || 0) ?? '')
    : t('common:button_try_again');
  const press = () =>
    customerInfo
      ? navigate('LoyaltyNavigator', { screen: 'LoyaltyBasePointBalanceScreen' })
      : void refetchLoyaltyCustomerInfo();
  return (
    <TouchableOpacity
      onPress={press}
      style={[
        styles.row,
        { backgroundColor: theme.divide_color, borderRadius: theme.border_radius },
      ]}
    >
      <Typography fontWeight={500} lineHeight={21} colorVariant="primary" style={styles.label}>
        {getCustomContentWithPointBranding({ key: 'point_balance' })}
      </Typography>
      <HStack gap={8}>
        <SvgText xml={loyaltyCustomerPointBalanceIcon} width={20} height={20} fill={accent} />
        {isLoyaltyCustomerInfoLoading ? (
          <ActivityIndicator size={25} color={accent} />
        ) : (
          <Typography fontSize={customerInfo ? 18 : 14} fontWeight={600} color={accent}>
            {balance}
          </Typography>
        )}
        <SvgText xml={loyaltyPointRightArrow} width={16} height={16} fill={accent} />
      </HStack>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 12,
    marginHorizontal: 16,
    marginBottom: 16,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  label: { flexGrow: 1 },
});
