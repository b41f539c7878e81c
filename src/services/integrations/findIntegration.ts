import { queryClient } from '@/services/clients/queryClient';
import type { AppCategory } from './appCategories';
import { integrationsQueryService } from './integrationsQueryService';

/**
 * The shop's app of a kind, for what must not go on without knowing of it. A list that could not be read is no
 * "no": it is asked for again. Nothing when that fails, too.
 */
export const findIntegration = (type: AppCategory) =>
  queryClient
    .fetchQuery(integrationsQueryService.getIntegrations())
    .then(({ data }) => data.data.find(({ category }) => category?.type === type))
    .catch(() => undefined);
