import { useQuery } from '@tanstack/react-query';
import { integrationsQueryService } from '@/services/integrations/integrationsQueryService';
import { useIntegrations } from '@/services/integrations/useIntegrations';
import type { SortOption } from './types';

const NONE: SortOption[] = [];

/** The outside app that searches and sorts the shop's products; without one Shopify does. */
export function useSearchApp() {
  const { isPending } = useQuery(integrationsQueryService.getIntegrations());
  const app = useIntegrations().integrationByCategory('search_nav_filter');
  const sorts: unknown = app?.meta?.sort_list;
  return {
    /** Not yet known whether there is one. */
    isPending,
    appCode: app?.app_code || undefined,
    /** The orders that it offers. */
    appSorts: (Array.isArray(sorts) ? sorts : NONE) as SortOption[],
  };
}
