/** Shared modals are opened by these ids; the root knows which component answers to which. */
export const MODAL_IDS = {
  DISCARD_CHANGES_MODAL: 'DISCARD_CHANGES_MODAL',
  SWITCH_NAVIGATION_SCREEN_MODAL: 'SWITCH_NAVIGATION_SCREEN_MODAL',
  LOYALTY_BASE_REFERRAL_REWARD_RECEIVING_MODAL: 'LOYALTY_BASE_REFERRAL_REWARD_RECEIVING_MODAL',
  LOYALTY_BASE_REFERRAL_REWARD_SENDING_MODAL: 'LOYALTY_BASE_REFERRAL_REWARD_SENDING_MODAL',
  LOYALTY_BASE_REWARD_ITEM_MODAL: 'LOYALTY_BASE_REWARD_ITEM_MODAL',
  LOYALTY_BASE_DAILY_LOGIN_MODAL: 'LOYALTY_BASE_DAILY_LOGIN_MODAL',
  /** Asks a loyalty member for the day of birth. */
  LoyaltyBirthdayPickerModal: 'LoyaltyBirthdayPickerModal',
  /** Chooses a country, a state or a dial code. */
  COUNTRY_LIST_MODAL: 'country-list-modal',
  /** The sign-in sheet. */
  ModalLogin: 'ModalLogin',
  /** Chooses a variant of a product and puts it into the cart, without leaving the list. */
  QuickSelectProductSheet: 'QuickSelectProductSheet',
  /** Covers a shop whose merchant has switched its app off. */
  InactiveModeModal: 'InactiveModeModal',
  /** Asks a merchant to move the shop to the current design format. */
  UpgradeAppDesignModal: 'UpgradeAppDesignModal',
  /** Asks a merchant how to sign in to a shop. */
  PreviewLoginSheet: 'PreviewLoginSheet',
  /** News about the app, for merchants. */
  HighlightFeatureModal: 'HighlightFeatureModal',
  /** Offers a new version of the app. */
  ModalUpdateApp: 'ModalUpdateApp',
  /** Asks shoppers how they like the app. */
  SatisfactionFeedbackModal: 'SatisfactionFeedbackModal',
  /** Asks whether the shop may send notifications. */
  NotificationPermissionSheet: 'NotificationPermissionSheet',
  /** Asks before all messages count as read. */
  MarkAllReadSheet: 'MarkAllReadSheet',
  /** Advertises the shop's campaign. */
  CampaignDiscountPopup: 'CampaignDiscountPopup',
  /** The chart of a product's sizes. */
  SizeChartSheet: 'SizeChartSheet',
  /** Asks for the shopper's zip code, to see whether the shop delivers there. */
  ZipChecker: 'ZipChecker',
  /** Says that the app may not use the camera or the microphone. */
  PermissionDeniedSheet: 'PermissionDeniedSheet',
} as const;
