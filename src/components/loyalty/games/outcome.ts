import type { LoyaltyGain } from '@/services/loyalty/types';

export type Game = 'spinWheel' | 'streakGame';

/** Whether a game gave anything at all. */
export const hasWon = (gain?: LoyaltyGain | null) =>
  Boolean(Number(gain?.points) || gain?.result || gain?.reward);

interface Outcome {
  title: string;
  text: string;
  /** What the text tells. */
  reward?: string | number;
  button: string;
}

const LOST: Outcome = {
  title: 'spin_wheel_reward_lucky_title',
  text: 'spin_wheel_reward_lucky_description',
  button: 'spin_wheel_reward_lucky_button',
};

function wheelOutcome(gain: LoyaltyGain): Outcome {
  if (gain.points && !gain.reward)
    return {
      title: 'points_earned_title',
      text: 'points_earned_description',
      button: 'points_earned_button',
    };
  return {
    title: 'modal_referral_to_buy_title',
    text: 'spin_wheel_reward_description',
    button: 'spin_wheel_reward_button',
  };
}

function streakOutcome({ points, reward }: LoyaltyGain): Outcome {
  const button = 'points_earned_button';
  if (points)
    return {
      title: 'spin_wheel_toast_bonus_point_reward',
      text: 'winning_streak_game_bonus_point_reward_description',
      reward: points,
      button,
    };
  return {
    title: 'spin_wheel_toast_free_product_reward',
    // an answer need not say what was won
    text: reward?.code
      ? 'winning_streak_game_free_product_reward_description'
      : 'modal_referral_to_buy_description',
    reward: reward?.code,
    button,
  };
}

/** What people read after a game: keys of texts. A full streak always wins. */
export function outcomeOf(game: Game, gain: LoyaltyGain = {}): Outcome {
  if (game === 'streakGame') return streakOutcome(gain);
  return hasWon(gain) ? wheelOutcome(gain) : LOST;
}
