import { formatOwnMoney } from '@/i18n/money';
import { translator } from '@/i18n/translator';
import type { Cart } from '@/services/cart/types';
import { getShopInfo } from '@/stores/shopInfo';
import type { LoyaltyReward } from './types';

/** Rewards name their minimum in the shop's own currency. */
export const isInOwnMoney = ({ cost }: Cart) =>
  cost.subtotalAmount.currencyCode === getShopInfo()?.shop?.currency;

/**
 * Says that a cart's goods cost less than a reward asks for: its code counts once there is enough. Nothing where
 * they cost as much, nor in another currency than the reward's, the shop's own.
 */
export function missedMinimum(reward?: LoyaltyReward, cart?: Cart) {
  const minimum = Number(reward?.metadata?.minPurchase);
  if (!cart || !isInOwnMoney(cart) || !(Number(cart.cost.subtotalAmount.amount) < minimum))
    return undefined;
  const min_purchase = formatOwnMoney(minimum, getShopInfo()?.shop);
  return translator.t('storefront:terms_min_purchase', { min_purchase });
}
