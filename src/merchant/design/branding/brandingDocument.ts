import { runMutation } from '@/services/clients/runMutation';
import { useAdminBrandingStore, type BrandingDraft } from '@/stores/adminBranding';
import { AM_EVENT_PREVIEW, trackingAmplitudePreview } from '@/tracking/previewAnalytics';
import { recordOf } from '@/utils/records';
import { getAdminBrandingAPI } from '../services/adminDesignApi';
import { adminDesignQueryService } from '../services/adminDesignQueryService';
import { designDocument } from '../services/designDocument';

const store = useAdminBrandingStore.getState;

/** How the shop's app looks. */
export const brandingDocument = designDocument<BrandingDraft>({
  queryKey: adminDesignQueryService.branding().queryKey,
  ask: async () => recordOf<BrandingDraft>((await getAdminBrandingAPI()).data?.data),
  send: async (data) => {
    const update = adminDesignQueryService.updateBranding();
    const answer = await runMutation(update, { type: 'home', data });
    void trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_BRANDING_SAVE);
    if (answer.data?.status !== true) throw new Error('The branding was not saved.');
    return data;
  },
  toSave: (branding) => branding,
  store: {
    read: () => ({ draft: store().brandingDraft, base: store().brandingBase }),
    load: store().loadBrandingDraft,
    replace: store().replaceBrandingDraft,
  },
});
