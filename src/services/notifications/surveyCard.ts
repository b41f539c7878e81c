import NiceModal from '@ebay/nice-modal-react';
import { MODAL_IDS } from '@/config/modalIds';
import type { SatisfactionFeedbackSettings } from '@/services/utils/types';

let shownAt = 0;

/** When people were last asked how they like the app, in milliseconds since the epoch. */
export const lastSurveyAt = () => shownAt;

export function showSurvey(settings: SatisfactionFeedbackSettings, isAfterPurchase = false) {
  shownAt = Date.now();
  void NiceModal.show(MODAL_IDS.SatisfactionFeedbackModal, { ...settings, isAfterPurchase });
}
