import { useQuery } from '@tanstack/react-query';
import { APP_CODE_CATEGORY } from '@/services/integrations/appCategories';
import {
  integrationsQueryService,
  type Integration,
} from '@/services/integrations/integrationsQueryService';

export const isLoyaltyApp = ({ app_code, category }: Integration) =>
  app_code !== '' && category?.type === APP_CODE_CATEGORY.loyalty_reward;

/** Whether the shop has a loyalty programme: nothing as long as its outside apps are not known. */
export function useLoyaltyApp() {
  const { data, isPending } = useQuery(integrationsQueryService.getIntegrations());
  const apps = data?.data.data;
  return {
    hasLoyaltyApp: apps?.some(isLoyaltyApp),
    isLoyaltyAppLoading: isPending,
  };
}
