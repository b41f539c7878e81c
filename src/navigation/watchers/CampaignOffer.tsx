import { useEffect } from 'react';
import { MODAL_IDS } from '@/config/modalIds';
import { modalFlow } from '@/services/notifications/modalFlow';
import { useCampaigns } from '@/services/campaigns/useCampaigns';
import { useAppStore } from '@/stores/appStore';

/** Advertises the shop's campaign at each start, after people were asked about notifications. */
export function CampaignOffer() {
  const { campaign } = useCampaigns();
  const hasAsked = useAppStore((state) => state.hasAskNotification);
  useEffect(() => {
    if (hasAsked && campaign?.in_app?.discount_popup?.is_enabled)
      modalFlow.add(MODAL_IDS.CampaignDiscountPopup, 'discount-popup-modal');
  }, [campaign, hasAsked]);
  return null;
}
