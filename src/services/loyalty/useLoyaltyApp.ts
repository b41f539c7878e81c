import { useQuery } from '@tanstack/react-query';
import { APP_CODE_CATEGORY } from '@/services/integrations/appCategories';
import { integrationsQueryService } from '@/services/integrations/integrationsQueryService';

/** Whether the shop has a loyalty programme: nothing as long as its outside apps are not known. */
export function useLoyaltyApp() {
  const { data, isPending } = useQuery(integrationsQueryService.getIntegrations());
  const apps = data?.data.data;
  return {
    hasLoyaltyApp: apps?.some(
      ({ app_code, category }) => app_code && category?.type === APP_CODE_CATEGORY.loyalty_reward,
    ),
    isLoyaltyAppLoading: isPending,
  };
}
