import { useQuery } from '@tanstack/react-query';
import { APP_CODE_CATEGORY } from '@/services/integrations/appCategories';
import { appsInUse } from '@/services/integrations/appOfKind';
import {
  integrationsQueryService,
  type Integration,
} from '@/services/integrations/integrationsQueryService';
import { isKnownProgramme } from './loyaltyApp';

const isLoyaltyApp = ({ category }: Integration) =>
  category?.type === APP_CODE_CATEGORY.loyalty_reward;

/** The shop's loyalty programmes that the app can show. */
export const loyaltyAppsOf = (apps: Integration[] = []) =>
  appsInUse(apps.filter(isLoyaltyApp)).filter(isKnownProgramme);

/** Whether the shop has a loyalty programme: nothing as long as its outside apps are not known. */
export function useLoyaltyApp() {
  const { data, isPending } = useQuery(integrationsQueryService.getIntegrations());
  const apps = data?.data.data;
  return {
    hasLoyaltyApp: apps && loyaltyAppsOf(apps).length > 0,
    isLoyaltyAppLoading: isPending,
  };
}
