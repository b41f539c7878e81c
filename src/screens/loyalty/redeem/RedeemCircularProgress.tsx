import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { LoyaltyBaseCircularProgress } from '@/components/loyalty/CircularProgress';
import { Typography } from '@/components/ui/Typography';
import { useCurrency } from '@/i18n/money';
import { useTranslation } from '@/i18n/translator';
import { worthOf, type redemptionSteps } from '@/services/loyalty/redemptionSteps';
import type { LoyaltyRedemption } from '@/services/loyalty/types';
import { useLoyalty } from '@/services/loyalty/useLoyalty';
import { readableOn } from '@/theme/readableOn';
import { useTheme } from '@/theme/theme';
import { PointsSlider } from './PointsSlider';

interface RedeemCircularProgressProps {
  redeemDetail: LoyaltyRedemption;
  steps: ReturnType<typeof redemptionSteps>;
  /** To be spent. */
  points: number;
  disabled: boolean;
  onChange: (points: number) => void;
}

const MOTION = { duration: 500 };

/** Chooses how many points to spend, and shows what they buy. */
export function RedeemCircularProgress({
  redeemDetail,
  steps,
  points,
  disabled,
  onChange,
}: RedeemCircularProgressProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { height } = useWindowDimensions();
  const { formatCurrency } = useCurrency();
  const { getPointBranding, formatLoyaltyPoints } = useLoyalty();

  const part = steps.isAffordable && steps.last > 0 ? points / steps.last : 0;
  const shownPoints = useSharedValue(points);
  const filled = useSharedValue(part);
  useEffect(() => {
    shownPoints.set(withTiming(points, MOTION));
    filled.set(withTiming(part, MOTION));
  }, [points, part, shownPoints, filled]);

  const sentence = t('storefront:redeem_points_for', {
    number: formatLoyaltyPoints(points),
    program_unit: getPointBranding(points),
    amount_discount: formatCurrency(worthOf(redeemDetail, points)),
  });
  return (
    <View style={[styles.chooser, { borderColor: theme.divide_color }]}>
      {/* the sentence says the same */}
      <View aria-hidden>
        <LoyaltyBaseCircularProgress
          radius={height / 10}
          strokeWidth={height * 0.007}
          valueColor={readableOn(theme.background, theme.button_background_color)}
          displayValue={shownPoints}
          end={filled}
        />
      </View>
      <Typography aria-live="polite" textAlign="center">
        {sentence}
      </Typography>
      <PointsSlider
        {...steps}
        value={points}
        valueText={sentence}
        disabled={disabled}
        onChange={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chooser: {
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingTop: 16,
    paddingBottom: 20,
    borderTopWidth: 4,
  },
});
