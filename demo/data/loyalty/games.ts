import type { Gift } from './gifts';

const points = (rewardValue: number): Gift => ({
  event: 'bonus_point',
  title: { en: `${rewardValue} points`, de: `${rewardValue} Punkte` },
  rewardValue,
});
const percent = (rewardValue: number): Gift => ({
  event: 'percentage_discount',
  title: { en: `${rewardValue}% off`, de: `${rewardValue} % Rabatt` },
  rewardValue,
  expiredIn: 14,
});
const dollars = (rewardValue: number): Gift => ({
  event: 'amount_discount',
  title: { en: `$${rewardValue} off`, de: `${rewardValue} $ Rabatt` },
  rewardValue,
  expiredIn: 14,
});
const shipping: Gift = {
  event: 'free_shipping',
  title: { en: 'Free shipping', de: 'Versand gratis' },
  expiredIn: 14,
};
const candle: Gift = {
  event: 'free_product',
  title: { en: 'Free candle', de: 'Gratiskerze' },
  product: 'soy-candle',
  expiredIn: 30,
};

/** One gift for each day of the cycle. */
export const checkInGifts: Gift[] = [
  points(10),
  points(15),
  dollars(2),
  points(25),
  shipping,
  { event: 'store_credit', title: { en: '$3 credit', de: '3 $ Guthaben' }, rewardValue: 3 },
  percent(15),
];

/** What the wheel holds, in its order; nothing is bad luck. A smaller wheel has the first ones only. */
export const wheelGifts: (Gift | undefined)[] = [
  percent(10),
  undefined,
  points(50),
  shipping,
  dollars(5),
  points(200),
  candle,
  undefined,
];
export const badLuck = { en: 'Good luck', de: 'Viel Glück' };
export const wheelStyles = {
  primaryColor: '#2f5d50',
  secondaryColor: '#a9583a',
  tertiaryColor: '#3d7a65',
  textColor: '#fff4d6',
};

/** So many orders in a row win the last gift; each one before brings points. */
export const streakOrders = 5;
export const streakDays = 30;
export const pointsOfNthOrder = (place: number) => place * 20;
export const streakGifts = {
  free_product: candle,
  bonus_point: points(500),
  bonus_point_percentage: { ...points(500), event: 'bonus_point_percentage' as const },
};

interface Progress {
  /** Of the check-in. */
  days?: number;
  /** Has not been there today: the app offers the check-in by itself, over whatever is open. */
  isDue?: boolean;
  orders?: number;
  turns?: number;
}

/** How far members had come when the demo began. */
export const progress: Record<string, Progress> = {
  'ada@quenlo.test': { days: 3, orders: streakOrders - 1, turns: 3 },
  'nora@quenlo.test': { days: 6, orders: streakOrders, turns: 8 },
  'mila@quenlo.test': { days: 6, isDue: true },
};
