import { getQueryCache } from '@/services/clients/queryClient';
import { appsInUse } from '@/services/integrations/appOfKind';
import {
  integrationsQueryKey,
  type Integration,
} from '@/services/integrations/integrationsQueryService';
import { recordsOf } from '@/utils/records';
import { cleanShopifyPrefix } from '@/utils/shopifyId';

/** The loyalty apps behind the proxy. Of several in one shop the first one here counts. */
const APPS = ['vellmark', 'bon', 'joy', 'growave_loyalty', 'yotpo_loyalty'] as const;
type LoyaltyIntegrationCode = (typeof APPS)[number];

const codeOf = ({ app_code }: Integration) => app_code?.toLowerCase();

/** Merchants may have another programme on their website, of which the app could show nothing. */
export const isKnownProgramme = (app: Integration) => APPS.some((code) => code === codeOf(app));

function installedApps() {
  const apps = recordsOf<Integration>(getQueryCache(integrationsQueryKey.base())?.data);
  return appsInUse(apps.filter(isKnownProgramme)).map(codeOf);
}

/** The code of the shop's loyalty app; none before the shop's apps are known. */
export const loyaltyIntegrateWith = (codes: (string | undefined)[] = installedApps()) =>
  APPS.find((app): app is LoyaltyIntegrationCode => codes.includes(app));

/** What every loyalty call carries: the app's part of the path, and the customer's bare id. */
export function loyaltyServicePrepareParams({
  customerId = '',
}: { customerId?: string | number } = {}) {
  const app = loyaltyIntegrateWith();
  if (!app) throw new Error('Loyalty integration is not found');
  return { id: cleanShopifyPrefix(customerId), currentIntegration: app.replaceAll('_', '-') };
}
