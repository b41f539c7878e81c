import { createPersistStore } from './createStore';

interface Referral {
  /** The code of the customer who sent the shopper here. */
  code?: string | null;
  /** Whether the welcome that comes with it is still to be shown. */
  isOpen: boolean;
}

type ReferralChange =
  | { action: 'all'; payload: Referral }
  | { action: 'code'; payload: Referral['code'] }
  | { action: 'isOpen'; payload: boolean }
  | { action: 'clear' };

/** A way to earn points that a customer chose. */
interface EarningTask {
  earningId: string;
  event: string;
}

type CloseDailyLogin = {
  /** A customer's id; none empties the list. */
  payload?: string;
  type: 'add' | 'remove' | 'clear';
};

export interface LoyaltyState {
  referral: Referral;
  /** Product videos whose points a customer has been given. */
  productVideoListId: { userId: string; videoId: string }[];
  /** Products whose review has earned a customer points. */
  reviewProductListId: { userId: string; productId: string }[];
  /** Customers who don't want to be reminded of the daily check-in. */
  listCloseDailyLoginModal: string[];
  /** The latest one; it is done on another screen. */
  latestPressGetPointEvent: EarningTask | null;
  setReferral(change: ReferralChange): void;
  setLatestPressGetPointEvent(task: EarningTask | null): void;
  setProductVideoListId(entry: LoyaltyState['productVideoListId'][number]): void;
  setReviewProductListId(entry: LoyaltyState['reviewProductListId'][number]): void;
  setListCloseDailyLoginModal(change: CloseDailyLogin): void;
  clear(): void;
}

const none: Referral = { code: null, isOpen: false };
const initial = {
  referral: none,
  latestPressGetPointEvent: null,
  productVideoListId: [],
  reviewProductListId: [],
  listCloseDailyLoginModal: [],
};

export const useLoyaltyStore = createPersistStore<LoyaltyState>('loyalty', (set) => ({
  ...initial,
  setLatestPressGetPointEvent: (task) => set({ latestPressGetPointEvent: task }),
  setReferral: (change) =>
    set(({ referral }) => {
      if (change.action === 'clear') return { referral: none };
      if (change.action === 'all') return { referral: change.payload };
      return { referral: { ...referral, [change.action]: change.payload } };
    }),
  setProductVideoListId: (entry) =>
    set(({ productVideoListId }) => ({ productVideoListId: [...productVideoListId, entry] })),
  setReviewProductListId: (entry) =>
    set(({ reviewProductListId }) => ({ reviewProductListId: [...reviewProductListId, entry] })),
  setListCloseDailyLoginModal: ({ payload, type }) =>
    set(({ listCloseDailyLoginModal: list }) => {
      if (!payload || type === 'clear') return { listCloseDailyLoginModal: [] };
      const others = list.filter((id) => id !== payload);
      return { listCloseDailyLoginModal: type === 'add' ? [...others, payload] : others };
    }),
  clear: () => set(initial),
}));
