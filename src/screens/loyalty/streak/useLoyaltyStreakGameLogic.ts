import NiceModal from '@ebay/nice-modal-react';
import { LoyaltyBaseGameResultModal } from '@/components/loyalty/games/GameResultModal';
import { useCurrency } from '@/i18n/money';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { navigateLoginScreen } from '@/routing/signIn';
import { streakStanding } from '@/services/loyalty/streakStanding';
import { useLoyaltyStreakGameApi } from '@/services/loyalty/useLoyaltyStreakGameApi';
import { useAppStore } from '@/stores/appStore';
import { AMBER } from './look';
import { nextOrderText, streakDescription, streakTitle } from './streakTexts';

/** What the card of the order streak shows, and what its button does. */
export function useLoyaltyStreakGameLogic() {
  const { t } = useTranslation();
  const { formatCurrency } = useCurrency();
  const isSignedIn = useAppStore(({ customer }) => Boolean(customer.id));
  const { loyaltyStreakGameData: program, ...api } = useLoyaltyStreakGameApi((responseData) => {
    void NiceModal.show(LoyaltyBaseGameResultModal, {
      type: 'streakGame',
      buttonColor: AMBER,
      responseData,
    });
  });
  const standing = streakStanding(program ?? {}, isSignedIn);
  const say = (words?: Parameters<typeof t>) =>
    words ? t(`integrations:${words[0]}`, words[1]) : '';

  const next = nextOrderText({
    ...standing,
    config: program?.pointsPerOrderConfig,
    formatCurrency,
  });
  const button = () => {
    if (!isSignedIn) return { key: 'join_now_btn', press: () => navigateLoginScreen() };
    if (standing.isWinningStreak)
      return { key: 'claim_now_btn', press: api.onEarnLoyaltyStreakGame };
    return {
      key: 'cart_check_btn_title_place_order',
      press: () => navigate('CartNavigator', { screen: 'CartScreen' }),
    };
  };
  const { key, press } = button();
  return {
    ...standing,
    isEnabled: Boolean(program),
    title: say(streakTitle(standing)),
    description: say(streakDescription(standing)),
    btnTitle: t(`integrations:streak_game_${key}`),
    btnBody: next?.[1] ? `(${say(next)})` : say(next),
    handleButtonPress: press,
    isEarnLoyaltyStreakGamePending: api.isEarnLoyaltyStreakGamePending,
  };
}
