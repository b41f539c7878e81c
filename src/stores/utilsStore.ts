import { createStore } from './createStore';

interface UtilsState {
  /** Which editor's draft the shop shows while the merchant previews unsaved changes. */
  previewDataMode?: '' | 'branding' | 'navigation';
  /** The admin shop has changes that can be published. */
  availablePublish?: boolean;
  /** The shopper's token has been renewed at this start. */
  isRefreshToken: boolean;
  isLoadingLanguage: boolean;
  /** The push notification that the shopper opened last. */
  notificationId: string;
  /** Runs the hidden sign-out page of the new customer accounts. */
  isLogoutHeadless: boolean;
  /** How often somebody has signed out since the start. What a screen held for them goes with the number. */
  signOuts: number;
  /** How often the shopper's cart was bought since the start. What was chosen for it goes with the number. */
  purchases: number;
  /** How often a merchant has dropped unsaved changes since the start. What is on its way to them goes with the number. */
  discards: number;
  setUtilsStore(partial: Partial<UtilsState>): void;
}

export const useUtilsStore = createStore<UtilsState>((set) => ({
  isRefreshToken: false,
  isLoadingLanguage: true,
  notificationId: '',
  isLogoutHeadless: false,
  signOuts: 0,
  purchases: 0,
  discards: 0,
  setUtilsStore: (partial) => set(partial),
}));
