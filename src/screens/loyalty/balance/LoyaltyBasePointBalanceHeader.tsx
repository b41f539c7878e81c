import { StyleSheet, View } from 'react-native';
import {
  loyaltyCustomerPointBalanceIcon,
  loyaltyPointRemindIcon,
} from '@/components/loyalty/icons';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { formatLoyaltyPoints } from '@/services/loyalty/pointTexts';
import { useLoyaltyCustomer } from '@/services/loyalty/useLoyaltyCustomer';
import { buttonInk } from '@/theme/accentColor';
import { colors } from '@/theme/palette';
import { shadowStyles } from '@/theme/shadowStyles';
import { useTheme } from '@/theme/theme';
import { BandHeader } from '../band/BandHeader';

/** How far the card reaches up into the coloured band. */
const OVERLAP = 28;

/** The header of the point balance: a band in the shop's colour, and over its edge a card with the points. */
export function LoyaltyBasePointBalanceHeader() {
  const { getCustomContentWithPointBranding } = useLoyaltyCustomer();
  return (
    <View>
      <BandHeader
        title={getCustomContentWithPointBranding({ key: 'point_balance' })}
        style={styles.band}
      />
      <BalanceCard />
    </View>
  );
}

function BalanceCard() {
  const { t } = useTranslation();
  const { theme, darkMode } = useTheme();
  const customer = useLoyaltyCustomer();
  const { points, pointExpiration } = customer.customerInfo ?? {};
  const hasReminder = Boolean(pointExpiration?.points && pointExpiration.expiresAt);
  return (
    <View
      style={[
        styles.card,
        shadowStyles.boxShadow,
        { backgroundColor: theme.card, borderRadius: theme.border_radius },
      ]}
    >
      <SvgText
        xml={loyaltyCustomerPointBalanceIcon}
        width={32}
        height={32}
        fill={darkMode ? theme.primary : theme.text}
      />
      <HStack gap={12} style={styles.balance}>
        <Typography style={styles.name}>
          {customer.getCustomContentWithPointBranding({ key: 'point_balance' })}
        </Typography>
        {customer.hasLoyaltyCustomerInfoFailed && !customer.customerInfo ? (
          <TouchableOpacity hitSlop={12} onPress={() => void customer.refetchLoyaltyCustomerInfo()}>
            <Typography fontWeight={500} color={buttonInk(theme)}>
              {t('common:button_try_again')}
            </Typography>
          </TouchableOpacity>
        ) : (
          <Typography fontSize={18} fontWeight={600}>
            {customer.customerInfo ? formatLoyaltyPoints(points ?? 0) : '…'}
          </Typography>
        )}
      </HStack>
      {hasReminder && (
        <HStack gap={10} style={[styles.reminder, { borderColor: colors.gray600 }]}>
          <Icon xml={loyaltyPointRemindIcon} size={16} color={theme.text} />
          <Typography fontSize={12} lineHeight={18} style={styles.label}>
            {customer.getCustomContentWithPointBranding({
              key: 'points_expire_on',
              pointValue: formatLoyaltyPoints(pointExpiration?.points),
              date: pointExpiration?.expiresAt,
            })}
          </Typography>
        </HStack>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingBottom: 20 + OVERLAP },
  card: {
    marginTop: -OVERLAP,
    marginHorizontal: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    gap: 10,
  },
  balance: { flexWrap: 'wrap' },
  name: { flexGrow: 1, flexShrink: 1 },
  label: { flex: 1 },
  reminder: { paddingTop: 8, borderTopWidth: StyleSheet.hairlineWidth },
});
