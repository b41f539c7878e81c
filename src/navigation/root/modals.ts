import NiceModal from '@ebay/nice-modal-react';
import { MODAL_IDS } from '@/config/modalIds';
import { merchantModals } from '../merchantWing';
import { lazyModal } from './lazyModal';

/** The component of each shared modal; its code is fetched when the modal first opens. */
const modals = {
  [MODAL_IDS.ModalLogin]: async () => (await import('@/components/customer/ModalLogin')).ModalLogin,
  [MODAL_IDS.COUNTRY_LIST_MODAL]: async () =>
    (await import('@/components/ui/CountryListModal')).CountryListModal,
  [MODAL_IDS.QuickSelectProductSheet]: async () =>
    (await import('@/components/product/quickSelect/QuickSelectProductSheet')).default,
  [MODAL_IDS.LOYALTY_BASE_REFERRAL_REWARD_RECEIVING_MODAL]: async () =>
    (await import('@/components/loyalty/referral/LoyaltyReferralReceivingModal'))
      .LoyaltyReferralReceivingModal,
  [MODAL_IDS.LOYALTY_BASE_REFERRAL_REWARD_SENDING_MODAL]: async () =>
    (await import('@/components/loyalty/referral/LoyaltyReferralSendingModal'))
      .LoyaltyReferralSendingModal,
  [MODAL_IDS.LOYALTY_BASE_REWARD_ITEM_MODAL]: async () =>
    (await import('@/components/loyalty/rewards/LoyaltyBaseRewardItemModal'))
      .LoyaltyBaseRewardItemModal,
  [MODAL_IDS.InactiveModeModal]: async () =>
    (await import('./InactiveModeModal')).InactiveModeModal,
  [MODAL_IDS.HighlightFeatureModal]: async () =>
    (await import('@/screens/notification/HighlightFeatureModal')).HighlightFeatureModal,
  [MODAL_IDS.ModalUpdateApp]: async () => (await import('./update/ModalUpdateApp')).ModalUpdateApp,
  [MODAL_IDS.SatisfactionFeedbackModal]: async () =>
    (await import('@/screens/notification/SatisfactionFeedbackModal')).SatisfactionFeedbackModal,
  [MODAL_IDS.NotificationPermissionSheet]: async () =>
    (await import('@/screens/notification/NotificationPermissionSheet'))
      .NotificationPermissionSheet,
  [MODAL_IDS.MarkAllReadSheet]: async () =>
    (await import('@/screens/notification/MarkAllReadSheet')).MarkAllReadSheet,
  [MODAL_IDS.CampaignDiscountPopup]: async () =>
    (await import('@/screens/notification/CampaignDiscountPopup')).CampaignDiscountPopup,
  [MODAL_IDS.PermissionDeniedSheet]: async () =>
    (await import('@/components/permission/PermissionDeniedSheet')).PermissionDeniedSheet,
  [MODAL_IDS.SizeChartSheet]: async () =>
    (await import('@/components/integrations/sizeChart/SizeChartSheet')).SizeChartSheet,
  [MODAL_IDS.ZipChecker]: async () =>
    (await import('@/components/integrations/zip/ZipChecker')).ZipChecker,
  [MODAL_IDS.LoyaltyBirthdayPickerModal]: async () =>
    (await import('@/components/loyalty/LoyaltyBirthdayPickerModal')).LoyaltyBirthdayPickerModal,
  [MODAL_IDS.LOYALTY_BASE_DAILY_LOGIN_MODAL]: async () =>
    (await import('@/screens/loyalty/checkin/modal/LoyaltyBaseDailyLoginModal'))
      .LoyaltyBaseDailyLoginModal,
  ...merchantModals,
};

for (const [id, fetchCode] of Object.entries(modals)) NiceModal.register(id, lazyModal(fetchCode));
