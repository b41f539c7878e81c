import { getQueryCache } from '@/services/clients/queryClient';
import type { SatisfactionFeedbackSettings } from '@/services/utils/types';
import { utilsQueryKeys } from '@/services/utils/utilsQueryService';
import { useSatisfactionFeedbackStore } from '@/stores/satisfactionFeedback';
import { getShopInfo, isPluginOn } from '@/stores/shopInfo';
import { showSurvey } from './surveyCard';

const { getState, setState } = useSatisfactionFeedbackStore;

/** Asks after a purchase how people like the app, unless they were asked as often as the merchant wants. */
export function offerSurvey() {
  const settings = getQueryCache<SatisfactionFeedbackSettings>(
    utilsQueryKeys.satisfactionFeedback(),
  )?.data;
  if (!settings?.is_enabled || !isPluginOn(getShopInfo(), 'satisfaction_feedback')) return;
  if (settings.checkout_success === 0) return; // the merchant's word for "not after a purchase"
  const { checked, val = 0 } = settings.frequency ?? {};
  const { frequency: shown } = getState();
  if (checked) setState({ frequency: shown + 1 });
  if (!checked || shown <= val) showSurvey(settings, true);
}
