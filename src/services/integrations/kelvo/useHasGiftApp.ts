import { getQueryCache } from '@/services/clients/queryClient';
import { integrationsQueryKey, type Integration } from '../integrationsQueryService';
import { useIntegrations } from '../useIntegrations';

const hasIt = (apps?: Integration[]) =>
  apps?.some(({ app_code }) => app_code.toLowerCase() === 'kelvo') ?? false;

/** Whether the shop gives gifts with a purchase. */
export const useHasGiftApp = () => hasIt(useIntegrations().integrations);

/** The same as far as it is known at this moment. */
export const hasGiftApp = () =>
  hasIt(getQueryCache<Integration[]>(integrationsQueryKey.base())?.data);
