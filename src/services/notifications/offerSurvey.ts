import NiceModal from '@ebay/nice-modal-react';
import { MODAL_IDS } from '@/config/modalIds';
import { getQueryCache } from '@/services/clients/queryClient';
import type { SatisfactionFeedbackSettings } from '@/services/utils/types';
import { utilsQueryKeys } from '@/services/utils/utilsQueryService';
import { useSatisfactionFeedbackStore } from '@/stores/satisfactionFeedback';
import { getShopInfo, isPluginOn } from '@/stores/shopInfo';

const { getState, setState } = useSatisfactionFeedbackStore;

/** Asks how people like the app, unless they were asked as often as the merchant wants. */
export function offerSurvey() {
  const settings = getQueryCache<SatisfactionFeedbackSettings>(
    utilsQueryKeys.satisfactionFeedback(),
  )?.data;
  if (!settings?.is_enabled || !isPluginOn(getShopInfo(), 'satisfaction_feedback')) return;
  const { checked, val = 0 } = settings.frequency ?? {};
  const { frequency: shown } = getState();
  if (checked) setState({ frequency: shown + 1 });
  if (!checked || shown <= val)
    void NiceModal.show(MODAL_IDS.SatisfactionFeedbackModal, { ...settings });
}
