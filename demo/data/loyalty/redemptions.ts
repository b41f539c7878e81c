import type { Gift } from './gifts';

export interface Redemption extends Gift {
  id: number;
  /** Points; of a stepwise option, those of one step. */
  spendingValue: number;
  /** Shoppers choose how many steps they take. */
  steps?: { minPoints: number; maxPoints: number };
  maxValueForCustomerInMonth?: number;
  isForFirstOrder?: boolean;
  isActive?: boolean;
}

/** The ways to spend points, one of each kind. */
export const redemptions: Redemption[] = [
  {
    id: 1,
    event: 'amount_discount',
    title: { en: '$5 off for every 500 points', de: '5 $ Rabatt je 500 Punkte' },
    spendingValue: 500,
    rewardValue: 5,
    steps: { minPoints: 500, maxPoints: 5000 },
    expiredIn: 60,
  },
  {
    id: 2,
    event: 'percentage_discount',
    title: { en: '10% off', de: '10 % Rabatt' },
    spendingValue: 800,
    rewardValue: 10,
    minPurchase: 50,
    expiredIn: 30,
  },
  {
    id: 3,
    event: 'free_shipping',
    title: { en: 'Free shipping', de: 'Kostenloser Versand' },
    spendingValue: 300,
    maxShippingFee: 15,
    expiredIn: 30,
  },
  {
    id: 4,
    event: 'free_product',
    title: { en: 'A free soy candle', de: 'Eine Sojakerze gratis' },
    spendingValue: 1500,
    product: 'soy-candle',
  },
  {
    id: 5,
    event: 'percentage_discount',
    title: { en: '15% off the kitchen', de: '15 % auf die Küche' },
    spendingValue: 600,
    rewardValue: 15,
    collection: 'kitchen',
    expiredIn: 30,
  },
  {
    id: 6,
    event: 'store_credit',
    title: { en: 'Store credit', de: 'Guthaben' },
    spendingValue: 1000,
    rewardValue: 10,
    steps: { minPoints: 1000, maxPoints: 3000 },
    maxValueForCustomerInMonth: 30,
  },
  {
    id: 7,
    event: 'pos_amount_discount',
    title: { en: '$8 off in our shop at the mill', de: '8 $ Rabatt im Laden an der Mühle' },
    spendingValue: 700,
    rewardValue: 8,
    expiredIn: 14,
  },
  {
    id: 8,
    event: 'percentage_discount',
    // the app knows the gift for its first order by this title
    title: 'First order on mobile app',
    spendingValue: 0,
    rewardValue: 15,
    isForFirstOrder: true,
    expiredIn: 7,
  },
  {
    id: 9,
    event: 'amount_discount',
    title: { en: 'Last winter’s voucher', de: 'Gutschein vom letzten Winter' },
    spendingValue: 100,
    rewardValue: 50,
    isActive: false,
  },
];
