import type { StreakStanding } from '@/services/loyalty/streakStanding';
import type { LoyaltyStreakGameProgram } from '@/services/loyalty/types';

/** The key of a text, and what stands in it. */
type Words = [key: string, values?: Record<string, string | number>];

export function streakTitle({ isWinningStreak, prize }: StreakStanding): Words | undefined {
  const isBonus = prize.event === 'bonus_point';
  if (prize.event === 'free_product')
    return [`${isWinningStreak ? 'winning_' : ''}streak_game_free_product_title`];
  if (isWinningStreak && isBonus) return ['winning_streak_game_bonus_point_title'];
  if (isBonus || prize.event === 'bonus_point_percentage')
    return ['streak_game_bonus_point_title', { reward: prize.value }];
  return undefined;
}

export function streakDescription({ isWinningStreak, prize, target }: StreakStanding): Words {
  if (isWinningStreak && prize.event === 'bonus_point_percentage')
    return ['streak_game_bonus_point_reward_description', { reward: prize.value }];
  if (isWinningStreak && prize.event === 'free_product')
    return ['streak_game_free_product_reward_description', { reward: prize.product?.title ?? '' }];
  return ['streak_game_number_of_orders', { orders: target }];
}

interface NextOrder extends StreakStanding {
  config?: LoyaltyStreakGameProgram['pointsPerOrderConfig'];
  formatCurrency: (amount: number) => string;
}

/** What the next order brings; nothing once the streak is full. */
export function nextOrderText({
  isWinningStreak,
  count,
  target,
  nextPoints: reward,
  config,
  formatCurrency,
}: NextOrder): Words | undefined {
  if (isWinningStreak) return undefined;
  if (count === target - 1) return ['streak_game_cart_check_btn_close_to_win'];
  if (!config?.status) return undefined;
  if (config.type === 'fixed_amount')
    return ['streak_game_cart_check_btn_body_free_product', { reward }];
  if (config.type !== 'increase_amount') return undefined;
  const required = formatCurrency(Number(config.amount) || 0);
  return ['streak_game_cart_check_btn_body_bonus_point', { reward, required }];
}
