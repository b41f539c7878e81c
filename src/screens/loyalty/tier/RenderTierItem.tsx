import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { LoyaltyTier } from '@/services/loyalty/types';
import { useLoyalty } from '@/services/loyalty/useLoyalty';
import { useLoyaltyVipTier } from '@/services/loyalty/useLoyaltyVipTier';
import { useTheme } from '@/theme/theme';
import { useTierPerks } from './useTierPerks';

/** What one tier gives; nothing for a tier without a threshold. */
export function RenderTierItem({ tier }: { tier: LoyaltyTier }) {
  const { theme } = useTheme();
  const heading = useTierHeading(tier);
  const perks = useTierPerks()(tier);
  if (typeof tier.value !== 'number' || tier.value < 0) return null;
  return (
    <View style={styles.page}>
      <Typography fontSize={16} fontWeight={600}>
        {heading}
      </Typography>
      {perks.map(({ title, description }, index) => (
        <View
          key={`${title}-${index}`}
          style={[
            styles.perk,
            { borderColor: theme.divide_color, borderRadius: theme.border_radius },
          ]}
        >
          <Typography fontSize={16} fontWeight={600}>
            {title}
          </Typography>
          <Typography colorVariant="secondary">{description}</Typography>
        </View>
      ))}
    </View>
  );
}

function useTierHeading({ title, value }: LoyaltyTier) {
  const { t } = useTranslation();
  const { getCustomContentWithPointBranding } = useLoyalty();
  const { customerVipTier, isByMoney, ...tiers } = useLoyaltyVipTier();
  if (title === customerVipTier?.current?.title) return t('storefront:empty_benefits_in_this_tier');
  if (isByMoney) return t('storefront:spend_for_next_tier');
  return getCustomContentWithPointBranding({
    key: 'points_for_next_tier',
    pointValue: tiers.formatLoyaltyVipTierCalculationMethod(value),
  });
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  perk: { gap: 4, padding: 16, borderWidth: 1 },
});
