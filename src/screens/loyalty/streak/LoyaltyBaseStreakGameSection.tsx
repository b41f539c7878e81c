import { StyleSheet, View } from 'react-native';
import { loyaltyClockIcon } from '@/components/loyalty/icons';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { SvgText } from '@/components/ui/SvgText';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import { useLoyaltyShop } from '@/services/loyalty/useLoyaltyShop';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';
import { LoyaltyBaseLineProgress } from '../cards/LoyaltyBaseLineProgress';
import { useGrowing } from '../cards/useGrowing';
import { streak_content_icon } from './artwork';
import { BackgroundLayouts } from './BackgroundLayouts';
import { AMBER, CARD_HEIGHT } from './look';
import { LoyaltBaseStreakGameSkeleton } from './LoyaltBaseStreakGameSkeleton';
import { StreakRewardImage } from './StreakRewardImage';
import { useLoyaltyStreakGameLogic } from './useLoyaltyStreakGameLogic';

/** The order streak, where the shop has switched it on. */
export function LoyaltyBaseStreakGameSection() {
  const { loyaltyShopData } = useLoyaltyShop();
  return loyaltyShopData?.gamify?.orderStreak ? <StreakCard /> : null;
}

/** So many orders in a row win a prize: how far the shopper is, and what comes next. */
function StreakCard() {
  const { theme } = useTheme();
  const game = useLoyaltyStreakGameLogic();
  const end = useGrowing(game.progress);

  if (!game.isEnabled) return null;
  if (game.isEarnLoyaltyStreakGamePending)
    return <LoyaltBaseStreakGameSkeleton borderRadius={theme.border_radius} />;
  return (
    <View style={[styles.card, { borderRadius: theme.border_radius }]}>
      <BackgroundLayouts />
      {game.daysLeft > 0 && !game.isWinningStreak && <DaysLeft days={game.daysLeft} />}
      <View style={styles.texts}>
        {game.title ? (
          <Typography
            role="heading"
            fontSize={18}
            fontWeight={600}
            textAlign="center"
            color={colors.black}
          >
            {game.title}
          </Typography>
        ) : null}
        <Typography textAlign="center" color={colors.black}>
          {game.description}
        </Typography>
      </View>
      <StreakRewardImage {...game.prize} />
      <View style={styles.way}>
        <HStack gap={7}>
          <Typography fontSize={32} fontWeight={500} color={colors.white}>
            {`${game.count}/${game.target}`}
          </Typography>
          <SvgText xml={streak_content_icon} />
        </HStack>
        <LoyaltyBaseLineProgress
          end={end}
          strokeWidth={8}
          strokeColor="#808080"
          streakColor={colors.white}
        />
      </View>
      <Button fullWidth onPress={game.handleButtonPress} style={styles.button}>
        <Typography fontSize={13} fontWeight={600} textAlign="center" color={colors.black}>
          {game.btnTitle}
        </Typography>
        {game.btnBody ? (
          <Typography fontSize={12} fontWeight={500} textAlign="center" color={colors.black}>
            {game.btnBody}
          </Typography>
        ) : null}
      </Button>
    </View>
  );
}

function DaysLeft({ days }: { days: number }) {
  const { t } = useTranslation();
  return (
    <View style={styles.badge}>
      <SvgText xml={loyaltyClockIcon} width={20} height={20} fill={colors.black} />
      <Typography fontSize={12} fontWeight={500} color="#C80000">
        {t('integrations:streak_game_day_lefts', { days })}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 24,
    padding: 24,
    minHeight: CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    overflow: 'hidden',
    backgroundColor: AMBER,
  },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderRadius: 100,
    backgroundColor: colors.white,
  },
  texts: { gap: 4 },
  way: { width: '100%', gap: 8 },
  button: { minHeight: 50, gap: 2, backgroundColor: AMBER, borderColor: AMBER },
});
