import { useAdminBrandingStore, type BrandingDraft } from '@/stores/adminBranding';
import { AM_EVENT_PREVIEW, trackingAmplitudePreview } from '@/tracking/previewAnalytics';
import { recordOf } from '@/utils/records';
import { demandYes, getAdminBrandingAPI, updateAdminBrandingAPI } from '../services/adminDesignApi';
import { adminDesignQueryKeys } from '../services/adminDesignQueryService';
import { designDocument } from '../services/designDocument';

const store = useAdminBrandingStore.getState;

/** How the shop's app looks. */
export const brandingDocument = designDocument<BrandingDraft>({
  queryKey: adminDesignQueryKeys.branding(),
  ask: async () => recordOf<BrandingDraft>((await getAdminBrandingAPI()).data?.data),
  send: async (data) => {
    const answer = await updateAdminBrandingAPI({ type: 'home', data });
    void trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_BRANDING_SAVE);
    if (demandYes(answer).data?.status !== true) throw new Error('The branding was not saved.');
    return data;
  },
  toSave: (branding) => branding,
  store: {
    read: () => ({ draft: store().brandingDraft, base: store().brandingBase }),
    load: store().loadBrandingDraft,
    replace: store().replaceBrandingDraft,
  },
});
