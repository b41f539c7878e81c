import { StyleSheet, View } from 'react-native';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import type { LoyaltyRedemption } from '@/services/loyalty/types';
import { useTheme } from '@/theme/theme';
import { useLoyaltyBaseRedeemItem } from './useLoyaltyBaseRedeemItem';

/** What is bought, for how many points. */
export function RedeemHeader({ redeemDetail }: { redeemDetail: LoyaltyRedemption }) {
  const { theme } = useTheme();
  const { redeemIcon, redeemTitle, pointsText, expiryText } =
    useLoyaltyBaseRedeemItem(redeemDetail);
  return (
    <View style={styles.header}>
      <Typography colorVariant="secondary">{pointsText}</Typography>
      <View style={styles.row}>
        <SvgText xml={redeemIcon} width={40} height={40} fill={theme.primary_text_color} />
        <View style={styles.texts}>
          <Typography fontSize={16} fontWeight={600} colorVariant="primary">
            {redeemTitle || redeemDetail.title}
          </Typography>
          <Typography fontSize={12} colorVariant="secondary">
            {expiryText}
          </Typography>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingBottom: 12, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
});
