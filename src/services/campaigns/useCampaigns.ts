import { useQuery } from '@tanstack/react-query';
import { useShopInfoStore } from '@/stores/shopInfo';
import { utilsQueryService } from '@/services/utils/utilsQueryService';

/** The shop's campaigns. Only the first one counts: its banner, its badge, its pop-up. */
export function useCampaigns() {
  const hasCampaigns = useShopInfoStore((state) => Boolean(state.shopInfo?.shop.campaign_exists));
  const { data, isLoading } = useQuery({
    ...utilsQueryService.getCampaigns(),
    enabled: hasCampaigns,
  });
  const campaigns = data?.data.data;
  const campaign = campaigns?.[0];
  return { campaigns, campaign, badgeCampaign: campaign?.in_app?.product_badge, isLoading };
}
