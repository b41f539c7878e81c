import { queryClient } from '@/services/clients/queryClient';
import { useAdminBrandingStore } from '@/stores/adminBranding';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { toastErrorAPI } from '@/stores/toastErrorAPI';
import { useUtilsStore } from '@/stores/utilsStore';
import { AM_EVENT_PREVIEW, trackingAmplitudePreview } from '@/tracking/previewAnalytics';
import { rememberShop } from '../../services/rememberShop';
import { adminDesignQueryKeys, adminDesignQueryService } from '../services/adminDesignQueryService';

/** Marks the saves of one shop: another shop's editor doesn't wait for them. */
export const brandingSaveKey = (shopDomain?: string | null) => [
  ...adminDesignQueryKeys.branding(),
  shopDomain ?? '',
];

/**
 * Sends the draft as it is now. What is edited meanwhile stays unsaved. After a failure, of which the merchant
 * is told, the draft is as it was.
 */
export async function saveBranding() {
  const isStillOpen = rememberShop();
  const sent = useAdminBrandingStore.getState().brandingDraft;
  const save = queryClient.getMutationCache().build(queryClient, {
    ...adminDesignQueryService.updateBranding(),
    mutationKey: brandingSaveKey(useShopAdminStore.getState().shopAdminPreview?.shopDomain),
  });
  try {
    const answer = await save.execute({ type: 'home', data: sent });
    void trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_BRANDING_SAVE);
    if (answer.data?.status !== true) throw new Error('The branding was not saved.');
    if (!isStillOpen()) return answer.data.data; // the cache and the draft are another shop's by now

    const { queryKey } = adminDesignQueryService.branding();
    await queryClient.cancelQueries({ queryKey }); // what is being read was asked for before the save
    queryClient.setQueryData(
      queryKey,
      (read) => read && { ...read, data: { ...read.data, data: sent } },
    );
    useAdminBrandingStore.getState().markBrandingSaved(sent);
    useUtilsStore.getState().setUtilsStore({ availablePublish: true });
    return answer.data.data;
  } catch (error) {
    toastErrorAPI();
    throw error;
  }
}
