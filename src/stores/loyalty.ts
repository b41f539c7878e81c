import { createPersistStore } from './createStore';

export interface Referral {
  /** The code of the customer who sent the shopper here. */
  code?: string | null;
  /** Whether the welcome that comes with it is still to be shown. */
  isOpen: boolean;
}

export type ReferralChange =
  | { action: 'all'; payload: Referral }
  | { action: 'code'; payload: Referral['code'] }
  | { action: 'isOpen'; payload: boolean }
  | { action: 'clear' };

/** A way to earn points that a customer chose. */
export interface EarningTask {
  earningId: string;
  event: string;
}

export interface LoyaltyState {
  referral: Referral;
  /** The latest one; it is done on another screen. */
  latestPressGetPointEvent: EarningTask | null;
  setReferral(change: ReferralChange): void;
  setLatestPressGetPointEvent(task: EarningTask | null): void;
  clear(): void;
}

const none: Referral = { code: null, isOpen: false };

export const useLoyaltyStore = createPersistStore<LoyaltyState>('loyalty', (set) => ({
  referral: none,
  latestPressGetPointEvent: null,
  setLatestPressGetPointEvent: (task) => set({ latestPressGetPointEvent: task }),
  setReferral: (change) =>
    set(({ referral }) => {
      if (change.action === 'clear') return { referral: none };
      if (change.action === 'all') return { referral: change.payload };
      return { referral: { ...referral, [change.action]: change.payload } };
    }),
  clear: () => set({ referral: none, latestPressGetPointEvent: null }),
}));
