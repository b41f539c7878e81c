import { integrationProxyClient } from '@/services/clients/integrationProxyClient';
import { getQueryCache } from '@/services/clients/queryClient';
import {
  integrationsQueryKey,
  type Integration,
} from '@/services/integrations/integrationsQueryService';
import { cleanShopifyPrefix } from '@/utils/shopifyId';

/** The loyalty apps behind the proxy. Of several in one shop the first one here counts. */
const APPS = ['vellmark', 'bon', 'joy', 'growave_loyalty', 'yotpo_loyalty'] as const;

/** The code of the shop's loyalty app; none before the shop's apps are known. */
export function loyaltyIntegrateWith() {
  const integrations = getQueryCache<Integration[]>(integrationsQueryKey.base())?.data ?? [];
  const codes = integrations.map(({ app_code }) => app_code?.toLowerCase());
  return APPS.find((app) => codes.includes(app));
}

interface EarningCompletion {
  /** The customer's id. */
  id?: string;
  type: string;
  data: { earningId: string; event: string };
}

export const loyaltyApi = {
  /** Tells the loyalty app that a customer has done what it gives points for. */
  async completeLoyaltyEarningPoint({ id, ...task }: EarningCompletion) {
    const app = loyaltyIntegrateWith();
    if (!app) throw new Error('Loyalty integration is not found');
    const path = `loyalty/v2/${app.replaceAll('_', '-')}/customer/earning/complete`;
    return integrationProxyClient.post(path, task, { params: { id: cleanShopifyPrefix(id) } });
  },
};
