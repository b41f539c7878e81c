import type { Text } from '../../graphql/context';

/** What the programme can give, for points, for a new tier, for a friend or in a game. */
export interface Gift {
  event:
    | 'bonus_point'
    | 'bonus_point_percentage'
    | 'amount_discount'
    | 'percentage_discount'
    | 'free_shipping'
    | 'free_product'
    | 'store_credit'
    | 'pos_amount_discount';
  title: Text;
  /** Points, dollars or per cent. */
  rewardValue?: number;
  /** The smallest order, in dollars. */
  minPurchase?: number;
  /** Days that the code is good for; without it, it stays good. */
  expiredIn?: number;
  /** Handle of the product that comes free. */
  product?: string;
  /** Handle of the only collection that the code is for. */
  collection?: string;
  maxShippingFee?: number;
}

/** For joining. */
export const welcomeGifts: Gift[] = [
  { event: 'bonus_point', title: { en: 'Create account', de: 'Konto angelegt' }, rewardValue: 100 },
  {
    event: 'percentage_discount',
    title: { en: 'Welcome: 10% off', de: 'Willkommen: 10 % Rabatt' },
    rewardValue: 10,
    expiredIn: 30,
  },
];

/** For the customer who brought a friend, once the friend has ordered. */
export const rewardForReferring: Gift = {
  event: 'bonus_point',
  title: { en: 'Refer a friend', de: 'Freunde geworben' },
  rewardValue: 500,
};

/** For the friend, at once. */
export const rewardForReferred: Gift = {
  event: 'amount_discount',
  title: { en: '$10 from a friend', de: '10 $ von Freunden' },
  rewardValue: 10,
  minPurchase: 30,
  expiredIn: 30,
};

interface Tier {
  title: Text;
  /** The dollars that lead to it. */
  value: number;
  /** Extra points on orders, in per cent. */
  bonus: number;
  icon: string;
  rewards: Gift[];
}

/** The tiers, lowest first. */
export const tiers: Tier[] = [
  { title: { en: 'Seed', de: 'Samen' }, value: 0, bonus: 0, icon: 'tier-seed', rewards: [] },
  {
    title: { en: 'Sprout', de: 'Spross' },
    value: 200,
    bonus: 5,
    icon: 'tier-sprout',
    rewards: [
      {
        event: 'free_shipping',
        title: { en: 'Free shipping', de: 'Kostenloser Versand' },
        expiredIn: 90,
      },
    ],
  },
  {
    title: { en: 'Sapling', de: 'Setzling' },
    value: 550,
    bonus: 10,
    icon: 'tier-sapling',
    rewards: [
      {
        event: 'bonus_point',
        title: { en: '250 bonus points', de: '250 Bonuspunkte' },
        rewardValue: 250,
      },
      {
        event: 'amount_discount',
        title: { en: '$15 off', de: '15 $ Rabatt' },
        rewardValue: 15,
        minPurchase: 50,
        expiredIn: 90,
      },
    ],
  },
  {
    title: { en: 'Linden', de: 'Linde' },
    value: 1500,
    bonus: 20,
    icon: 'tier-linden',
    rewards: [
      {
        event: 'percentage_discount',
        title: { en: '20% off', de: '20 % Rabatt' },
        rewardValue: 20,
      },
      {
        event: 'free_product',
        title: { en: 'A free soy candle', de: 'Eine Sojakerze gratis' },
        product: 'soy-candle',
      },
    ],
  },
];
