import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { BadgeIcon } from '@/components/loyalty/BadgeIcon';
import { loyaltyPointRightArrow } from '@/components/loyalty/icons';
import { SkeletonLoyaltyBaseCustomerCardVipTier } from '@/components/loyalty/skeletons';
import { HStack } from '@/components/ui/HStack';
import { SvgText } from '@/components/ui/SvgText';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { tierStanding } from '@/services/loyalty/tierStanding';
import { useLoyaltyVipTier } from '@/services/loyalty/useLoyaltyVipTier';
import { accentOnPage } from '@/theme/accentColor';
import { useTheme } from '@/theme/theme';
import { useMemberScreen } from '../home/useMemberScreen';
import { LoyaltyBaseLineProgress } from './LoyaltyBaseLineProgress';
import { useGrowing } from './useGrowing';

/** Grey over the page's own colour. */
const SHADE = { light: ['#00000003', '#00000014'], dark: ['#FFFFFF1F', '#FFFFFF0A'] } as const;

/** The tier that the member holds, and how far the next one is. */
export function LoyaltyBaseCustomerCardVipTier() {
  const { theme, darkMode } = useTheme();
  const { customerVipTier, isLoyaltyVipTierLoading, ...tier } = useLoyaltyVipTier();
  const open = useMemberScreen();
  const { reached, progress } = tierStanding(customerVipTier ?? {});
  const end = useGrowing(reached > 0 ? progress : 0);

  if (isLoyaltyVipTierLoading) return <SkeletonLoyaltyBaseCustomerCardVipTier />;
  if (!customerVipTier) return null;
  const { title, icon } = customerVipTier.current ?? {};
  return (
    <TouchableOpacity onPress={() => open({ screen: 'LoyaltyBaseMembershipTierScreen' })}>
      <LinearGradient
        colors={SHADE[darkMode ? 'dark' : 'light']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[styles.card, { borderColor: theme.divide_color }]}
      >
        <HStack gap={16}>
          <View style={styles.way}>
            <Typography fontSize={16} fontWeight={600} colorVariant="primary">
              {tier.formatLoyaltyVipTierCalculationMethod(reached)}
            </Typography>
            <LoyaltyBaseLineProgress
              end={end}
              strokeWidth={8}
              strokeColor={theme.divide_color}
              streakColor={accentOnPage(theme)}
            />
          </View>
          <View style={styles.tier}>
            {icon ? <BadgeIcon icon={icon} /> : null}
            {title ? (
              <Typography
                fontSize={12}
                lineHeight={18}
                numberOfLines={2}
                textAlign="center"
                colorVariant="secondary"
              >
                {title}
              </Typography>
            ) : null}
          </View>
        </HStack>
        <HStack gap={8}>
          <Typography numberOfLines={3} colorVariant="secondary" style={styles.text}>
            {tier.nextTierText()}
          </Typography>
          <SvgText
            xml={loyaltyPointRightArrow}
            width={14}
            height={14}
            fill={theme.secondary_text_color}
          />
        </HStack>
      </LinearGradient>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, borderTopWidth: 1 },
  way: { flex: 1, gap: 8 },
  tier: { maxWidth: '35%', alignItems: 'center' },
  text: { flex: 1 },
});
