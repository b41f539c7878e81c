/** What the loyalty apps answer. Any member may be missing: five apps share these records. */
export interface LoyaltyPagedList<Item> {
  currentPage?: number | string;
  totalPages?: number | string;
  items?: Item[];
}

export interface LoyaltyShareOption {
  /** "facebook", "x", "email" or "copy". */
  channel: string;
  title?: string;
  body?: string;
  enabled?: boolean;
}

interface PointBranding {
  /** The merchant's words for one point and for several. */
  singular?: string;
  plural?: string;
}

export interface LoyaltyShopData {
  tierEnabled?: boolean;
  referralEnabled?: boolean;
  pointBranding?: PointBranding;
  widget?: {
    /** The merchant's own titles of the programme's sections. */
    translationSettings?: Record<string, string | null | undefined>;
    pointCalculatorSettings?: {
      productDetail?: {
        status?: boolean;
        /** "custom" lets the colours below count. */
        colorSchemeType?: string;
        primaryColor?: string;
        secondaryColor?: string;
      };
      cartPage?: { status?: boolean };
    };
  };
  referral?: { sharingOptions?: LoyaltyShareOption[] };
  gamify?: { dailyLogin?: boolean; spinWheel?: boolean; orderStreak?: boolean };
  /** Whose referral code the request carried. */
  referralCustomer?: { firstName?: string; lastName?: string } | null;
}

export interface LoyaltyCustomerInfo {
  /** The customer's id in the loyalty app, which histories and wallet passes go by. */
  id: number | string;
  /** "excluded" for customers whom the shop keeps out of the programme. */
  type?: string;
  points?: number;
  firstName?: string;
  lastName?: string;
  fullName?: string;
  email?: string;
  birthday?: string;
  referralCode?: string;
  referralLink?: string;
  pointExpiration?: { points?: number; expiresAt?: string } | null;
}

export interface LoyaltyTierReward {
  event: string;
  title?: string;
  rewardValue?: number;
  spendingValue?: number;
  settings?: { maxAmount?: number; freeProducts?: { title?: string }[] };
}
export interface LoyaltyTier {
  title?: string;
  /** The threshold, in money or points as the entry method says. */
  value?: number;
  rewards?: LoyaltyTierReward[];
  benefits?: { type?: string; amount?: number }[];
}
export interface LoyaltyVipTier {
  current?: LoyaltyTier & { icon?: string; currentValue?: number; startAt?: string };
  /** The higher tiers, nearest first. */
  next?: LoyaltyTier[];
  settings?: { entryMethod?: string };
}

export interface LoyaltyEarningRule {
  id: number | string;
  title?: string;
  event: string;
  group?: string;
  /** The points that it gives. */
  rewardValue?: number;
  settings?: {
    urlSocial?: string;
    minDurationInSeconds?: number;
    redemptionAmount?: number;
    amountSpent?: number;
  };
  birthday?: string;
}

export interface LoyaltyEarningCompletion {
  /** The customer's Shopify id. */
  id?: string;
  type: string;
  data: {
    earningId?: number | string;
    event?: string;
    /** "DD-MM-YYYY". */
    birthday?: string;
    resourceVideoId?: string;
    product?: { id: string; title: string };
  };
}

export interface LoyaltyHistoryEntry {
  id?: number | string;
  action?: string;
  event?: string;
  title?: string;
  amount?: number;
  createdAt?: string;
  translation?: { title?: string; notes?: string };
  data?: {
    orderNumber?: number | string;
    vipBonusPoints?: number;
    orderStreakBonusPoints?: number;
    vipReductionPoints?: number;
    tierName?: string;
    product?: { title?: string };
    storeCreditValue?: number;
  };
}

interface FreeProduct {
  title?: string;
  variants?: { title?: string }[];
}
interface Combinations {
  orderCombineDiscount?: boolean;
  productCombineDiscount?: boolean;
  shippingCombineDiscount?: boolean;
}

/** A discount code that the customer owns. */
export interface LoyaltyReward {
  id?: number | string;
  code?: string;
  type?: string;
  title?: string;
  isUsed?: boolean;
  metadata?: Combinations & {
    discountValue?: number;
    /** Of store credit. */
    rewardValue?: number;
    /** Absent for codes that stay good. */
    expiredAt?: string;
    minPurchase?: number;
    maxShippingFee?: number;
    maxUsage?: number;
    collections?: (number | string)[];
    freeProducts?: FreeProduct[];
    products?: FreeProduct[];
    calculateType?: string;
  };
}

/** A way to spend points. */
export interface LoyaltyRedemption {
  id: number | string;
  title?: string;
  event?: string;
  /** Points for each redemption, or for each step. */
  spendingValue?: number;
  moneyValue?: number;
  rewardValue?: number;
  minPurchase?: number;
  /** Days; none for codes that stay good. */
  expiredIn?: number;
  isActive?: boolean;
  settings?: Combinations & {
    /** "increment": the customer chooses how many steps. */
    calculateType?: string;
    minPoints?: number;
    maxPoints?: number;
    maxShippingFee?: number;
    collectionIds?: (number | string)[];
    freeProducts?: FreeProduct[];
    maxValueForCustomerInMonth?: number;
  };
}

export interface LoyaltyReferralGift {
  event?: string;
  rewardValue?: number;
  minPurchase?: number;
}
export interface LoyaltyReferralReward {
  rewardForReferring?: LoyaltyReferralGift;
  rewardForReferred?: LoyaltyReferralGift;
}
export interface LoyaltyReferralSettings {
  /** Who owns the code; nobody for an unknown one. */
  customer?: object | null;
}

export interface LoyaltyPurchasedPointsRequest {
  amount: number;
  currencyCode: string;
  storefrontCurrency: string;
  /** The bare id; empty for guests. */
  shopifyCustomerId: string;
  isFirstOrder: boolean;
  cart?: {
    lineItems: { id: string | number; index: number; price: number; discounts: object[] }[];
  };
}
export interface LoyaltyPurchasedPoints {
  points?: number;
  rewardableAmount?: number;
}

export interface LoyaltyBestCampaign {
  status?: boolean;
  title?: string;
  startsAt?: string;
  endsAt?: string;
  reward?: {
    event?: string;
    rewardValue?: number;
    isActive?: boolean;
    settings?: {
      products?: { id: string; variants?: { nodes?: { id: string }[] } }[];
      collectionIds?: (number | string)[];
      calculateType?: string;
    };
  };
  appearance?: {
    productDetail?: { colorSchemeType?: string; primaryColor?: string; secondaryColor?: string };
  };
}

export interface LoyaltyDailyReward {
  id: number | string;
  createdAt?: string;
  title?: string;
  type?: string;
  /** The day of the cycle that it belongs to. */
  rules?: { forDayOfWeek?: number };
}
export interface LoyaltyDailyLoginData {
  program?: { template?: string; rewardSettings?: LoyaltyDailyReward[] };
  trackDays?: number;
  streaks?: number;
  earnedToday?: boolean;
  earnedReward?: { rewardSetting?: { id?: number | string } };
}

export interface LoyaltySpinWheelItem {
  id: number | string;
  title?: string;
  event?: string;
}
export interface LoyaltySpinWheelProgram {
  /** Spins left. */
  turns?: number;
  items?: LoyaltySpinWheelItem[];
  styles?: {
    primaryColor?: string;
    secondaryColor?: string;
    tertiaryColor?: string;
    textColor?: string;
  };
}

export interface LoyaltyStreakGameItem {
  forNThOrder?: number;
  event?: string;
  reward?: {
    rewardValue?: number;
    settings?: { freeProducts?: { title?: string; image?: string }[] };
  };
  metadata?: { pointsPerOrder?: number };
}
export interface LoyaltyStreakGameProgram {
  items?: LoyaltyStreakGameItem[];
  streak?: { targetOrderCount?: number; orderCount?: number; daysLeft?: number };
  pointsPerOrderConfig?: { status?: boolean; type?: string; amount?: number };
}

/** What a game, a check-in or an earning gave. */
export interface LoyaltyGain {
  points?: number;
  /** The won item of the wheel. */
  result?: number | string;
  reward?: LoyaltyReward | null;
}
