import { StyleSheet, View } from 'react-native';
import { LoyaltyBaseCircularProgress } from '@/components/loyalty/CircularProgress';
import { Typography } from '@/components/ui/Typography';
import { dayLocalize } from '@/i18n/dates';
import { useTranslation } from '@/i18n/translator';
import { tierStanding } from '@/services/loyalty/tierStanding';
import type { LoyaltyVipTier } from '@/services/loyalty/types';
import { useLoyaltyVipTier } from '@/services/loyalty/useLoyaltyVipTier';
import { useTheme } from '@/theme/theme';
import { hexToRgba } from '@/utils/hexToRgba';
import { useBandColor } from '../band/useBandColor';
import { useGrowing } from '../cards/useGrowing';

/** The member's tier in a ring that fills on the way to the next one. */
export function LoyaltyBaseMembershipTierInfo({ tier }: { tier: LoyaltyVipTier }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const color = useBandColor();
  const { formatLoyaltyVipTierCalculationMethod, nextTierText } = useLoyaltyVipTier();
  const { reached, progress } = tierStanding(tier);
  const end = useGrowing(progress);
  const since = dayLocalize(tier.current?.startAt, 'MMM DD, YYYY');
  return (
    <View style={[styles.band, { backgroundColor: theme.primary }]}>
      <View
        style={[
          styles.panel,
          {
            borderTopStartRadius: theme.border_radius,
            borderTopEndRadius: theme.border_radius,
          },
        ]}
      >
        {since ? (
          <Typography numberOfLines={1} fontSize={16} color={color}>
            {`${t('integrations:member_since')} ${since}`}
          </Typography>
        ) : null}
        <View style={styles.ring}>
          <LoyaltyBaseCircularProgress
            radius={70}
            strokeWidth={7}
            end={end}
            strokeColor={hexToRgba(color, 0.2)}
            progressColor={color}
            iconUri={tier.current?.icon}
            text={tier.current?.title}
            textColor={color}
          />
        </View>
        <Typography fontSize={28} fontWeight={600} color={color}>
          {formatLoyaltyVipTierCalculationMethod(reached)}
        </Typography>
        <Typography fontSize={16} numberOfLines={3} textAlign="center" color={color}>
          {nextTierText()}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingTop: 8, paddingHorizontal: 16 },
  panel: { alignItems: 'center', gap: 4, padding: 16, backgroundColor: '#FFFFFF1A' },
  ring: { marginTop: 16 },
});
