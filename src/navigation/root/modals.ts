import NiceModal from '@ebay/nice-modal-react';
import { MODAL_IDS } from '@/config/modalIds';
import { merchantModals } from '../merchantWing';
import { lazyModal } from './lazyModal';

/** The component of each shared modal; its code is fetched when the modal first opens. */
const modals = {
  [MODAL_IDS.ModalLogin]: async () => (await import('@/components/customer/ModalLogin')).ModalLogin,
  [MODAL_IDS.COUNTRY_LIST_MODAL]: async () =>
    (await import('@/screens/account/components/CountryListModal')).CountryListModal,
  [MODAL_IDS.QuickSelectProductSheet]: async () =>
    (await import('@/components/product/quickSelect/QuickSelectProductSheet')).default,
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
  [MODAL_IDS.PermissionDeniedSheet]: async () =>
    (await import('@/components/permission/PermissionDeniedSheet')).PermissionDeniedSheet,
  ...merchantModals,
};

for (const [id, fetchCode] of Object.entries(modals)) NiceModal.register(id, lazyModal(fetchCode));
